import { box, disc, flat, picture, words } from './drawing'
import { pill } from './panels'
import { photo } from './photos'
import { type Room, split } from './rooms'

interface Puzzle {
  things: string
  room: Room
  /** Pieces in a row. Without it, the picture is whole. */
  side?: number
  /** From 1, row by row. */
  piece?: number
}

const SIZE = 540

/** The picture of a card collection, or one of its pieces. */
export function puzzle({ things, room, side = 1, piece = 1 }: Puzzle) {
  const size = SIZE / side
  const [x, y] = [((piece - 1) % side) * size, Math.floor((piece - 1) / side) * size]
  const corners = [30, 440].flatMap((left) => [
    flat('🍁', left, 36, 70, left - 50),
    flat('🍂', left, 450, 64, left),
  ])
  return photo({ things, room, width: SIZE, height: SIZE })
    .replace(/<\/svg>$/, `${corners.join('')}</svg>`)
    .replace(/viewBox="[^"]+"/, `viewBox="${x} ${y} ${size} ${size}"`)
}

/** The head of a card collection's page, which fades into the page's own red. */
export function puzzleHead({ title, things }: { title: string; things: string }) {
  const [left = '🎁', right = left] = split(things)
  return picture(
    750,
    170,
    box(0, 0, 750, 170, { from: '#b92b27', to: '#e2503c' }),
    disc(375, -170, 320, '#ffb37a', 0.12),
    flat(left, 60, 56, 84, -14),
    flat(right, 590, 56, 84, 14),
    words(title, 375, 128, 68, { color: '#fff3d0', weight: 700, align: 'middle', spacing: 4 }),
  )
}

export const buttonGround = ({ width, height }: { width: number; height: number }) =>
  pill(width, height, '#ffb62e', '#ff8a00')

/** For a label in the theme's colour. */
export const paleGround = ({ width, height }: { width: number; height: number }) =>
  pill(width, height, '#ffeec2', '#ffd27a')

/** Its lower part is left to the code that the app lays over it. */
export const invitationPoster = ({ title }: { title: string }) =>
  picture(
    750,
    1334,
    box(0, 0, 750, 1334, '#fffaf0'),
    box(0, 0, 750, 800, { from: '#d93a32', to: '#f5894e', angle: 90 }),
    disc(375, 540, 210, '#ffffff', 0.14),
    words(title, 375, 170, 88, { color: '#fff3d0', weight: 700, align: 'middle', spacing: 4 }),
    words('来澜枫广场，我请你喝咖啡', 375, 250, 36, { color: '#ffffff', align: 'middle', spacing: 2 }),
    flat('🎁', 225, 380, 300),
    flat('☕', 70, 540, 140, -14),
    flat('💌', 545, 360, 140, 14),
  )
