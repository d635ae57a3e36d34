import { box, disc, flat, picture, tone, words } from './drawing'
import { display, type Room, rooms, split, still } from './rooms'

export interface Advert {
  title: string
  line?: string
  /** Small capitals above the title. */
  label?: string
  button?: string
  things: string
  room: Room
  width: number
  height: number
  /** How much of the upper and of the lower end something else will cover. */
  head?: number
  foot?: number
  /** Of the corners, where they show. */
  radius?: number
}

export function banner(advert: Advert) {
  const { title, line, label, button, things, room, width, height } = advert
  const { from, to, light, stand, text, soft } = rooms[room]
  const head = Number(advert.head ?? 0)
  const free = height - head - Number(advert.foot ?? 0)
  const stage = Math.min(width * 0.46, free * 0.95)
  const x = width - stage * 0.62
  const titleSize = Math.min(Math.max(free * 0.16, 38), (width * 0.5) / title.length, 64)
  const lineSize = Math.max(titleSize * 0.44, 24)
  const left = Math.max(24, width * 0.06)
  const top = head + free / 2 - titleSize * (line ? 0.35 : 0)
  return picture(
    width,
    height,
    box(0, 0, width, height, { from, to, angle: 25 }),
    disc(x, head + free * 0.46, stage * 0.62, light, 0.45),
    disc(x, head + free * 0.46, stage * 0.46, light, 0.55),
    display(split(things), x, head + free * 0.8, stage * 0.58, stand, to),
    label
      ? words(label, left, top - titleSize * 1.05, titleSize * 0.34, { color: soft, spacing: 3, weight: 500 })
      : '',
    words(title, left, top, titleSize, { color: text, weight: 700, spacing: 1 }),
    line ? words(line, left, top + titleSize * 0.4 + lineSize, lineSize, { color: soft }) : '',
    button
      ? box(
          left,
          top + titleSize * 1.3,
          titleSize * 0.44 * (button.length + 2.4),
          titleSize * 0.86,
          text,
          titleSize,
        ) +
          words(button, left + titleSize * 0.53, top + titleSize * 1.88, titleSize * 0.42, {
            color: from,
            weight: 500,
          })
      : '',
  )
}

/** A picture among others: its words above, its things below. */
export function poster({ title, line = '', things, room, width, height, foot = 0, radius = 0 }: Advert) {
  const { from, to, light, text, soft } = rooms[room]
  const size = Math.min(height * 0.72, width * 0.68)
  const tall = height > width
  // One that fills a page speaks as loudly.
  const scale = tall ? width / 336 : 1
  const x = tall ? (width - size) / 2 : width - size - 10
  const y = height - size - foot - (tall ? 28 * scale : 12)
  return picture(
    width,
    height,
    box(0, 0, width, height, { from, to, angle: 40 }, Number(radius)),
    disc(x + size / 2, y + size / 2, size * 0.68, light, 0.6),
    still(things, x, y, size),
    words(title, 24 * scale, 52 * scale, 32 * scale, { color: text, weight: 700 }),
    words(line, 24 * scale, 86 * scale, 22 * scale, { color: soft }),
  )
}

interface Columns {
  titles: string
  lines: string
  things: string
  width: number
  height: number
}

/** Several short messages side by side on one white card. */
export function columns({ titles, lines, things, width, height }: Columns) {
  const texts = titles.split('|')
  const column = width / texts.length
  return picture(
    width,
    height,
    box(0, 0, width, height, '#ffffff'),
    ...texts.flatMap((title, index) => [
      index ? box(index * column, 40, 1, height - 80, '#ececec') : '',
      flat(split(things)[index]!, (index + 1) * column - 80, (height - 64) / 2, 64),
      words(title, index * column + 24, height / 2 - 4, 28, { weight: 700 }),
      words(lines.split('|')[index]!, index * column + 24, height / 2 + 30, 20, { color: tone.grey }),
    ]),
  )
}
