import { path, thing } from './drawing'

/** The rooms in which the mall photographs its goods. */
export const rooms = {
  green: {
    from: '#0b5a40',
    to: '#2f8d68',
    light: '#4aa683',
    stand: '#dfeee6',
    text: '#ffffff',
    soft: '#cfe8dc',
  },
  cream: {
    from: '#faf4e9',
    to: '#eddcc0',
    light: '#fffaf0',
    stand: '#ffffff',
    text: '#4b3a22',
    soft: '#8d7650',
  },
  peach: {
    from: '#fdeee7',
    to: '#f6c9b6',
    light: '#fff6f1',
    stand: '#fffaf7',
    text: '#7c3a2a',
    soft: '#b06b57',
  },
  mist: {
    from: '#eaf3f3',
    to: '#bcd8da',
    light: '#f8fdfd',
    stand: '#ffffff',
    text: '#1f4a50',
    soft: '#557f85',
  },
  lilac: {
    from: '#f3eefa',
    to: '#d3c4ea',
    light: '#fcfaff',
    stand: '#ffffff',
    text: '#46346b',
    soft: '#7c6aa3',
  },
  night: {
    from: '#1c2a25',
    to: '#3d5348',
    light: '#56705f',
    stand: '#e9dcc3',
    text: '#f3dfb9',
    soft: '#c9b88f',
  },
  festive: {
    from: '#d93a32',
    to: '#f5894e',
    light: '#ff9b6a',
    stand: '#ffe3c4',
    text: '#fff6e6',
    soft: '#ffd9b8',
  },
}

export type Room = keyof typeof rooms

const roomNames = Object.keys(rooms) as Room[]

/** The same word always gets the same number. */
export const numberOf = (word: string) =>
  [...word].reduce((sum, character) => (sum * 31 + character.codePointAt(0)!) % 9973, 7)

export const roomFor = (word: string) => roomNames[1 + (numberOf(word) % 4)]!

export const split = (emojis: string) =>
  [...new Intl.Segmenter('zh', { granularity: 'grapheme' }).segment(emojis)].map(({ segment }) => segment)

/** Goods in front of a wall: one thing, or one with a smaller one that tells more of it. */
export function still(emojis: string, x: number, y: number, size: number) {
  const [main = '', beside] = split(emojis)
  if (!beside) return thing(main, x, y, size)
  return (
    thing(main, x - size * 0.06, y, size * 0.94) + thing(beside, x + size * 0.6, y + size * 0.52, size * 0.46)
  )
}

/** The goods on a round stand, the first in front. */
export function display(
  emojis: string[],
  x: number,
  floor: number,
  size: number,
  stand: string,
  shade: string,
) {
  const [main = '🛍️', left, right] = emojis
  const width = size * (left ? 1.75 : 1.25)
  return [
    path(
      `M${x - width / 2} ${floor} v${size * 0.16} a${width / 2} ${width * 0.11} 0 0 0 ${width} 0 v${-size * 0.16}z`,
      { from: shade, to: stand, angle: 0 },
    ),
    `<ellipse cx="${x}" cy="${floor}" rx="${width / 2}" ry="${width * 0.11}" fill="${stand}"/>`,
    left && thing(left, x - size * 0.86, floor - size * 0.62, size * 0.64, -6),
    right && thing(right, x + size * 0.24, floor - size * 0.58, size * 0.6, 7),
    thing(main, x - size / 2, floor - size * 0.94, size),
  ]
    .filter(Boolean)
    .join('')
}
