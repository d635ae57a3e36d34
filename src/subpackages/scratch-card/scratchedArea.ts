export interface Point {
  x: number
  y: number
}

const COLUMNS = 24
const ROWS = 14

/** Keeps count of how much of a surface a round brush has been over, on a grid of spots. */
export function createScratchedArea(width: number, height: number, radius: number) {
  let covered = Array.from({ length: COLUMNS * ROWS }, (_, index) => ({
    x: (((index % COLUMNS) + 0.5) * width) / COLUMNS,
    y: ((Math.floor(index / COLUMNS) + 0.5) * height) / ROWS,
  }))
  return {
    /** Gives the share of the surface that is bare after this stroke. */
    scratch(from: Point, to: Point) {
      covered = covered.filter((spot) => distanceToStroke(spot, from, to) > radius)
      return 1 - covered.length / (COLUMNS * ROWS)
    },
  }
}

function distanceToStroke(spot: Point, from: Point, to: Point) {
  const [across, down] = [to.x - from.x, to.y - from.y]
  const along = ((spot.x - from.x) * across + (spot.y - from.y) * down) / (across ** 2 + down ** 2 || 1)
  const share = Math.min(1, Math.max(0, along))
  return Math.hypot(spot.x - from.x - share * across, spot.y - from.y - share * down)
}
