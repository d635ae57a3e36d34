/*
 * Draws the small marks laid on cards: stamps, arrows, a cart, a check badge, a member-day ribbon
 * and a gift. The stamps and arrows come from two helpers that fix the layout and vary only words,
 * shape or colour; the other entries compose their parts directly. Parts are painted in order, so
 * grounds come first.
 */
import { box, disc, flat, glyph, path, picture, type Scenes, tone, words } from '../drawing'

/**
 * Spread into the options of glyphs and words alike.
 */
const white = { color: tone.white }

/** A rubber stamp: its words on a band across two rings, between stars. */
function seal(text: string, color: string) {
  // Bends each row of three stars along the ring: in the upper row the middle star starts at y 37
  // and its neighbours at 43, in the lower row at 109 and 103.
  const stars = [44, 116].flatMap((y) =>
    [-24, 0, 24].map((x) =>
      glyph('star', 73 + x, y - 7 + Math.abs(x / 4) * Math.sign(80 - y), 14, { color, fill: color }),
    ),
  )
  // The tilted group opens in the first string and closes in the last, so everything between turns
  // together. The band follows the rings because it must cover them.
  return picture(
    160,
    160,
    `<g transform="rotate(-20 80 80)"><g fill="none" stroke="${color}">`,
    '<circle cx="80" cy="80" r="74" stroke-width="4"/><circle cx="80" cy="80" r="65" stroke-width="1.5" stroke-dasharray="4 4"/></g>',
    ...stars,
    box(18, 60, 124, 40, color, 6),
    words(text, 81, 90, 28, { ...white, weight: 700, align: 'middle', spacing: 3 }),
    '</g>',
  )
}

/**
 * The 36-unit glyph starts at 18, which centres it on the disc.
 */
const arrow = (shape: string) =>
  picture(72, 72, disc(36, 36, 30, '#f3f3f3'), glyph(shape, 18, 18, 36, { color: '#666666', width: 2 }))

/** What stands on the cards of goods, coupons and notes. */
export const cards: Scenes = {
  'received bg': () => seal('已领取', tone.red),
  'bg out date label': () => seal('已过期', tone.grey),
  'icon qrcode popup left': () => arrow('chevron-left'),
  'icon qrcode popup right': () => arrow('chevron-right'),
  // The button brings the coloured disc.
  'icon buy car': () => picture(48, 48, glyph('shopping-cart', 10, 11, 26, { ...white, width: 2 })),
  'identity symbol': () =>
    picture(
      64,
      64,
      disc(32, 32, 32, tone.white),
      disc(32, 32, 28, { from: '#ffc94d', to: tone.orange }),
      glyph('check', 15, 16, 34, { ...white, width: 3.5 }),
    ),
  'watermark member day': () =>
    picture(
      400,
      80,
      box(0, 20, 400, 60, { from: '#ff6a3d', to: tone.red, angle: 0 }),
      path('M0 0H112Q128 0 134 18L152 80H0Z', { from: '#ffe9b8', to: '#f7c25c' }),
      words('会员日', 68, 54, 34, { color: '#a3281d', weight: 700, align: 'middle' }),
      words('满199减30', 276, 62, 32, { ...white, weight: 700, align: 'middle', spacing: 2 }),
    ),
  'check in browse gift': () =>
    picture(
      160,
      142,
      disc(80, 72, 62, '#ffd98a', 0.45),
      flat('🪙', 6, 44, 44, -18),
      flat('🪙', 114, 28, 38, 16),
      flat('🎁', 26, 4, 108),
    ),
}
