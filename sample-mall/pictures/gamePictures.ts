import { box, disc, flat, path, picture, words } from './drawing'
import { rays } from './panels'
import { type Room, split } from './rooms'

/** A prize on no ground. */
export const prize = ({ thing }: { thing: string }) => picture(240, 240, flat(thing, 16, 16, 208))

interface Wheel {
  /** One for each segment, joined with "|": the first stands on top, the others follow clockwise. */
  names: string
  things: string
}

const MIDDLE = 306

const onCircle = (radius: number, degrees: number): [number, number] => [
  MIDDLE + radius * Math.sin((degrees * Math.PI) / 180),
  MIDDLE - radius * Math.cos((degrees * Math.PI) / 180),
]

/** A long name takes two lines. */
function prizeName(name: string) {
  const look = { color: '#b8372b', weight: 700, align: 'middle' } as const
  if (name.length < 8) return words(name, MIDDLE, 86, 23, look)
  const half = Math.floor(name.length / 2)
  return words(name.slice(0, half), MIDDLE, 68, 20, look) + words(name.slice(half), MIDDLE, 91, 20, look)
}

export function wheel({ names, things }: Wheel) {
  const labels = names.split('|')
  const emojis = split(things)
  const angle = 360 / labels.length
  const [from, to] = [onCircle(268, -angle / 2), onCircle(268, angle / 2)]
  const segments = labels.map(
    (label, index) =>
      `<g transform="rotate(${index * angle} ${MIDDLE} ${MIDDLE})">${[
        path(`M${MIDDLE} ${MIDDLE}L${from}A268 268 0 0 1 ${to}Z`, index % 2 ? '#ffe7c2' : '#fffaf0'),
        prizeName(label),
        flat(emojis[index] ?? '🎁', MIDDLE - 36, 102, 72),
      ].join('')}</g>`,
  )
  const lamps = Array.from({ length: 24 }, (_, index) =>
    disc(...onCircle(287, index * 15), 7, index % 2 ? '#ffffff' : '#fff0a8'),
  )
  return picture(
    612,
    612,
    disc(MIDDLE, MIDDLE, 306, { from: '#ffd27a', to: '#ee9a3a' }),
    disc(MIDDLE, MIDDLE, 273, '#d9742a'),
    ...segments,
    ...lamps,
  )
}

interface Stage {
  title: string
  line: string
  room: Room
  /** Two things, left and right of the title. */
  things: string
  /** The base line of the title. */
  top?: number
  height?: number
  /** The colour of the page below, into which the picture fades. */
  foot?: string
}

/** The background of a game's page: its name at the top, and room for the game below. */
export function stage({ title, line, room, things, top = 150, height, foot }: Stage) {
  const length = height || 1800
  const [left = '🎁', right = left] = split(things)
  const y = Number(top)
  return picture(
    750,
    length,
    rays(750, length, room),
    foot && box(0, length - 400, 750, 400, { from: `${foot}00`, to: foot }),
    flat(left, 70, y + 14, 96, -14),
    flat(right, 584, y + 14, 96, 14),
    words(title, 375, y + 4, 76, { color: '#00000030', weight: 700, align: 'middle', spacing: 4 }),
    words(title, 375, y, 76, { color: '#fff3d0', weight: 700, align: 'middle', spacing: 4 }),
    box(185, y + 34, 380, 56, '#00000026', 28),
    words(line, 375, y + 72, 27, { color: '#ffffff', align: 'middle', spacing: 2 }),
  )
}

/** A slot machine's cabinet, with a hole of 360 by 280 in its middle for the reel. */
export function slotMachine({ title }: { title: string }) {
  const lamps = Array.from({ length: 9 }, (_, index) =>
    [122, 478].map((y) => disc(110 + index * 50, y, 9, index % 2 ? '#ffffff' : '#fff0a8')).join(''),
  )
  const hole =
    'M150 160h320a20 20 0 0 1 20 20v240a20 20 0 0 1-20 20h-320a20 20 0 0 1-20-20v-240a20 20 0 0 1 20-20z'
  const around = (outline: string, fill: string) =>
    `<path fill-rule="evenodd" fill="${fill}" d="${outline}${hole}"/>`
  return picture(
    620,
    600,
    box(575, 200, 14, 130, '#f3d9a4', 7),
    box(545, 300, 50, 70, '#c9772a', 14),
    disc(582, 186, 26, { from: '#fff0a8', to: '#ee9a3a' }),
    around(
      'M120 0h380a64 64 0 0 1 64 64v472a64 64 0 0 1-64 64h-380a64 64 0 0 1-64-64v-472a64 64 0 0 1 64-64z',
      '#f7c25c',
    ),
    around(
      'M112 96h396a36 36 0 0 1 36 36v336a36 36 0 0 1-36 36h-396a36 36 0 0 1-36-36v-336a36 36 0 0 1 36-36z',
      '#a3281d',
    ),
    ...lamps,
    path('M96 278L140 300L96 322Z', '#ffe9b8'),
    path('M524 278L480 300L524 322Z', '#ffe9b8'),
    words(title, 310, 68, 50, { color: '#a3281d', weight: 700, align: 'middle', spacing: 6 }),
    box(210, 536, 200, 28, '#c9772a', 14),
  )
}

export const slotButton = ({ text }: { text: string }) =>
  picture(
    296,
    104,
    box(0, 8, 296, 96, '#c9772a', 48),
    box(0, 0, 296, 96, { from: '#ffe9b8', to: '#f7c25c', angle: 90 }, 48),
    words(text, 148, 61, 36, { color: '#a3281d', weight: 700, align: 'middle', spacing: 2 }),
  )
