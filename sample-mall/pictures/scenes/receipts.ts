import { box, path, picture, tone, type Scenes } from '../drawing'
import { stamp } from '../panels'

/** The notches lie on the paper, so they bring the page's colour with them. */
const beneath = box(0, 2, 13, 26, '#ececec')

/** The tiles of a paper receipt: its torn edges and the holes between its parts. */
const receipt = {
  plain: () => picture(30, 30, box(0, 0, 30, 30, tone.white)),
  torn: () => picture(30, 30, path('M0 30V12L7.5 2L15 12L22.5 2L30 12V30Z', tone.white)),
  end: () => picture(13, 30, path('M0 30V12L6.5 2L13 12V30Z', tone.white)),
  holes: () => picture(30, 30, box(0, 0, 30, 30, tone.white), box(6, 14, 18, 2, '#e3e3e3')),
  leftNotch: () => picture(13, 30, beneath, path('M0 0H13V30H0V27A12 12 0 0 0 0 3Z', tone.white)),
  rightNotch: () => picture(13, 30, beneath, path('M0 0H13V3A12 12 0 0 0 13 27V30H0Z', tone.white)),
  bottom: () =>
    picture(
      750,
      75,
      path(
        `M0 0H750V40${Array.from({ length: 25 }, (_, index) => `L${735 - index * 30} 60L${720 - index * 30} 40`).join('')}Z`,
        tone.white,
      ),
    ),
}

/** A paper receipt in pieces. */
export const receipts: Scenes = {
  'electronic bill page background': receipt.plain,
  'electronic bill header repeat': receipt.torn,
  'electronic bill header left': receipt.end,
  'electronic bill header right': receipt.end,
  'electronic bill separate': receipt.holes,
  'electronic bill separate left': receipt.leftNotch,
  'electronic bill separate right': receipt.rightNotch,
  'electronic bill bottom': receipt.bottom,
  'electronic bill icon all refund': () => stamp('全部退款', tone.red),
  'electronic bill icon part refund': () => stamp('部分退款', tone.orange),
}
