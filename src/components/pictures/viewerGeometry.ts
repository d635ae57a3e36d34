export interface Point {
  x: number
  y: number
}

/** How much a picture is enlarged, and where its middle stands from the middle of the screen. */
export interface Zoom extends Point {
  scale: number
}

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 }
const LARGEST = 4
/** A finger that is faster than this, in points a millisecond, turns the page even after a short way. */
const FLICK = 0.3

const between = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most)

/** What lay under the fingers at `from` comes to lie at `to`, as far as the picture still fills its frame. */
export function moveZoom(
  zoom: Zoom,
  from: Point,
  to: Point,
  factor: number,
  frame: { width: number; height: number },
): Zoom {
  const scale = between(zoom.scale * factor, 1, LARGEST)
  if (scale === 1) return WHOLE
  const along = (axis: keyof Point, length: number) => {
    const room = ((scale - 1) * length) / 2
    return between(to[axis] - ((from[axis] - zoom[axis]) * scale) / zoom.scale, -room, room)
  }
  return { scale, x: along('x', frame.width), y: along('y', frame.height) }
}

/** By how many pictures the viewer turns when the finger is lifted. `way` is in widths of the screen. */
export function countTurn(way: number, speed: number) {
  const isFlick = Math.abs(speed) > FLICK
  if (isFlick ? speed * way <= 0 : Math.abs(way) < 0.3) return 0
  return -Math.sign(way)
}
