/*
 * Builds QR codes, identity card drawings and welcome pictures, keyed by name. Each entry holds a
 * function, so nothing is drawn until it is called; two names share the same QR builder. The card
 * examples come from one helper whose optional fault shifts the card left, fades it or lays a
 * bright spot over it.
 */
import qrcode from 'qrcode-generator'

import { box, disc, glyph, path, picture, tone, type Scenes } from '../drawing'
import { greeting } from '../panels'

/** A code that opens the mall's own address. */
function code() {
  // Type number 0 lets the library choose the smallest size that fits; make() must follow
  // addData(), and the module count is read after that.
  const squares = qrcode(0, 'M')
  squares.addData('https://mall.example/app')
  squares.make()
  const count = squares.getModuleCount()
  // Walks the grid row by row: at 25 modules a side, index 31 is x 6, y 1 and becomes "M8
  // 3h1v1h-1z". isDark takes the row first, hence y before x.
  const dark = Array.from(
    { length: count * count },
    (_, index) => [index % count, Math.floor(index / count)] as const,
  )
    .filter(([x, y]) => squares.isDark(y, x))
    .map(([x, y]) => `M${x + 2} ${y + 2}h1v1h-1z`)
    .join('')
  // The 2 added to each coordinate and the 4 added here leave a two-module margin all round; 25
  // modules give a scale of 240 / 29, about 8.28.
  return picture(
    240,
    240,
    box(0, 0, 240, 240, tone.white),
    `<g transform="scale(${240 / (count + 4)})">${path(dark, tone.ink)}</g>`,
  )
}

/** A part of an identity card, as it should or should not be photographed. */
const idCard = (fault?: 'edge' | 'blur' | 'flash') =>
  picture(
    160,
    104,
    box(0, 0, 160, 104, '#f6f6f6', 8),
    `<g opacity="${fault === 'blur' ? 0.35 : 1}">`,
    box(fault === 'edge' ? -30 : 16, 16, 128, 72, { from: '#cfe0f7', to: '#a9c6ee', angle: 30 }, 6),
    box(fault === 'edge' ? -20 : 28, 30, 44, 5, tone.white),
    box(fault === 'edge' ? -20 : 28, 44, 54, 5, tone.white),
    box(fault === 'edge' ? -20 : 28, 58, 36, 5, tone.white),
    disc(fault === 'edge' ? 68 : 114, 46, 13, tone.white),
    '</g>',
    fault === 'flash' && disc(76, 48, 26, '#ffffff', 0.9),
  )

/**
 * With a face it draws a head above half-round shoulders; without one, a single reddish disc.
 */
const idCardSide = (face: boolean) =>
  picture(
    320,
    200,
    box(0, 0, 320, 200, { from: '#eef4fe', to: '#d4e3fb', angle: 30 }, 12),
    ...[56, 84, 112].map((y) => box(32, y, 110, 8, '#a9c4f0', 4)),
    face
      ? disc(236, 80, 26, '#a9c4f0') + path('M196 150a40 40 0 0 1 80 0Z', '#a9c4f0')
      : disc(236, 92, 40, '#f2b8ae'),
  )

/** What shows the app itself, and how to photograph an identity card. */
export const app: Scenes = {
  // It stands in narrow boxes, where a square one would be drawn too small.
  'icon arrow right': () => picture(32, 48, glyph('chevron-right', -6, 2, 44, { color: tone.grey })),
  'guide a': () =>
    greeting({ title: '一张会员卡', line: '三座商场 同享礼遇', things: '💳🎁👑', room: 'green' }),
  'guide b': () =>
    greeting({ title: '逛得更尽兴', line: '品牌 美食 周末好去处', things: '🛍️☕🎪', room: 'peach' }),
  'guide c': () =>
    greeting({
      title: '停车积分一步到位',
      line: '把时间留给喜欢的事',
      things: '🚗🪙📱',
      room: 'mist',
      button: '开始逛逛',
    }),
  'tebrin wechat': code,
  'zuv app': code,
  'distribution normal': () => idCard(),
  'distribution err1': () => idCard('edge'),
  'distribution err2': () => idCard('blur'),
  'distribution err3': () => idCard('flash'),
  'distribution bg member': () => idCardSide(true),
  'distribution bg number': () => idCardSide(false),
}
