import { box, disc, picture, tone, words } from './drawing'
import { display, type Room, roomFor, rooms, split } from './rooms'

interface Photo {
  things: string
  room?: Room
  width: number
  height: number
}

/** Up to three things on a table, in any shape and without words: what a member photographs. */
export function photo({ things, room = roomFor(things), width, height }: Photo) {
  const { from, to, light, stand } = rooms[room]
  const size = Math.min(width, height)
  return picture(
    width,
    height,
    box(0, 0, width, height, { from, to, angle: 60 }),
    disc(width / 2, height / 2, size * 0.44, light, 0.55),
    display(split(things), width / 2, height / 2 + size * 0.24, size * 0.48, stand, to),
  )
}

/** A few words to lay over the picture of goods. */
export const watermark = ({ text }: { text: string }) =>
  picture(
    200,
    64,
    box(0, 0, 200, 64, { from: tone.red, to: tone.orange, angle: 0 }, 32),
    words(text, 100, 44, 34, { color: tone.white, weight: 700, align: 'middle' }),
  )
