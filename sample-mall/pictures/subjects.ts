import { box, disc, flat, glyph, picture, tone, words } from './drawing'
import { numberOf, type Room, roomFor, rooms, still } from './rooms'

interface Goods {
  thing: string
  room?: Room
  isUndyed?: boolean
}

const bleach = `<filter id="bleach" color-interpolation-filters="sRGB"><feColorMatrix values="${'.2 .6 .1 0 .36 '.repeat(3)}0 0 0 1 0"/></filter>`

/** Goods for sale, square, in soft light. */
export function goods({ thing: emoji, room = roomFor(emoji), isUndyed }: Goods) {
  const { from, to, light } = rooms[room]
  return picture(
    400,
    400,
    box(0, 0, 400, 400, { from: light, to: from, angle: 90 }),
    `<ellipse cx="200" cy="400" rx="420" ry="116" fill="${to}" opacity="0.42"/>`,
    isUndyed && bleach,
    `<g${isUndyed ? ' filter="url(#bleach)"' : ''}>${still(emoji, 80, 66, 240)}</g>`,
  )
}

/** A brand's name as it stands over its shop. The store guide lays a strip over the foot of it. */
export function logo({ name }: { name: string }) {
  const dark = ['#1d1d1f', tone.green, '#7c3a2a', '#1f4a50', '#46346b', tone.gold][numberOf(name) % 6]!
  const latin = /^[\x20-\x7e]+$/.test(name)
  const lines =
    latin || name.length < 4
      ? [name]
      : [name.slice(0, Math.ceil(name.length / 2)), name.slice(Math.ceil(name.length / 2))]
  const longest = Math.max(...lines.map((line) => line.length))
  const size = Math.min(lines.length > 1 ? 44 : 56, 156 / (longest * (latin ? 0.62 : 1)))
  const filled = numberOf(name) % 3 === 0
  return picture(
    200,
    200,
    box(0, 0, 200, 200, filled ? dark : '#ffffff'),
    lines
      .map((line, index) =>
        words(line, 100, 84 + size * 0.36 + (index - (lines.length - 1) / 2) * size * 1.2, size, {
          color: filled ? '#ffffff' : dark,
          weight: 700,
          align: 'middle',
          spacing: latin ? 1 : 2,
        }),
      )
      .join(''),
  )
}

/** The mall's name in one line, for the head of a poster. */
export const wordmark = ({ name }: { name: string }) =>
  picture(480, 104, words(name, 240, 74, 64, { color: tone.green, weight: 700, align: 'middle', spacing: 8 }))

/** A member's face. */
export function avatar({ thing: emoji }: { thing: string }) {
  const { from, to } = rooms[roomFor(emoji)]
  return picture(200, 200, box(0, 0, 200, 200, { from, to }), flat(emoji, 28, 34, 144))
}

/** An entry of a grid of links. */
export const entry = ({ thing: emoji }: { thing: string }) => picture(96, 96, flat(emoji, 4, 4, 88))

/** An item of the tab bar. */
export const tab = ({ shape, active }: { shape: string; active?: boolean }) =>
  picture(48, 48, glyph(shape, 2, 2, 44, { color: active ? tone.green : tone.ink, width: active ? 2 : 1.75 }))

const cards = {
  silver: { from: '#9aa6ad', to: '#5b686f', text: '#ffffff' },
  gold: { from: '#c99f5c', to: '#7d5a26', text: '#fff6e2' },
  jade: { from: '#2f8d68', to: '#064632', text: '#e8f5ee' },
  black: { from: '#4b4a47', to: '#151514', text: '#ecd7a8' },
}

interface Card {
  metal: keyof typeof cards
  level: string
}

/** A member's card. Its corners are left to the page. */
export function card({ metal, level }: Card) {
  const { from, to, text } = cards[metal]
  return picture(
    684,
    418,
    box(0, 0, 684, 418, { from, to, angle: 30 }, 24),
    disc(590, 60, 250, '#ffffff', 0.08),
    disc(640, 30, 160, '#ffffff', 0.08),
    `<g opacity="0.35">${glyph('leaf', 400, 110, 300, { color: text, width: 0.5 })}</g>`,
    words('澜枫广场', 40, 172, 28, { color: text, weight: 500, spacing: 4 }),
    words(level, 40, 242, 56, { color: text, weight: 700, spacing: 2 }),
  )
}

/** A light colour behind the top of a page, which fades into the page's own. */
export const backdrop = ({ color, into }: { color: string; into: string }) =>
  picture(750, 1624, box(0, 0, 750, 1624, into), box(0, 0, 750, 640, { from: color, to: into, angle: 90 }))

/** A mall in its street. */
export function building({ name }: { name: string }) {
  const { from, to, light } = rooms[roomFor(name)]
  const houses = [40, 150, 470, 600].map((x, index) => {
    const height = 130 + ((numberOf(name) * (index + 3)) % 110)
    return box(x, 360 - height, 96, height, { from: light, to }, 6)
  })
  const windows = Array.from({ length: 24 }, (_, index) =>
    box(222 + (index % 8) * 39, 172 + Math.floor(index / 8) * 44, 27, 28, '#ffffff55', 3),
  )
  return picture(
    750,
    420,
    box(0, 0, 750, 420, { from, to }),
    disc(600, 90, 46, '#ffffff', 0.7),
    ...houses,
    box(200, 130, 350, 230, { from: tone.leaf, to: tone.green }, 8),
    ...windows,
    box(200, 300, 350, 60, '#f4ead7'),
    box(340, 306, 70, 54, '#12553c', 3),
    words(name, 375, 112, 30, { color: tone.green, weight: 700, align: 'middle', spacing: 2 }),
    box(0, 360, 750, 60, '#ffffff99'),
    flat('🌳', 90, 276, 100),
    flat('🌳', 570, 268, 108),
    flat('🚶🏻‍♀️', 440, 316, 58),
  )
}
