/** In layout units. */
export interface Envelope {
  x: number
  /** Where each fall starts, above the area. */
  y: number
  width: number
  height: number
  /** Of one fall, in milliseconds. */
  duration: number
}

const SMALLEST = 56
const LARGEST = 84
/** In units a second. */
const BASE_SPEED = 200

/** Six envelopes in two waves. Those of a wave keep to different thirds of the width, but for the very last. */
export function initRainDrops(areaWidth: number, areaHeight: number, random = Math.random): Envelope[] {
  const randNum = (min: number, max: number) => Math.floor(min + random() * (max - min))
  const third = areaWidth / 3
  let columns: number[] = []

  return Array.from({ length: 6 }, (_, index) => {
    if ([0, 3, 5].includes(index)) columns = [0, 1, 2]
    const width = randNum(SMALLEST, LARGEST)
    const [column = 0] = columns.splice(randNum(0, columns.length), 1)
    const left = randNum(third * column, third * (column + 1) - 20)
    const speed = random() * 10 + BASE_SPEED
    const isLate = index >= 3
    const y = Math.floor(random() * -areaHeight) - (isLate ? areaHeight : 0)
    const fall = (areaHeight / speed) * (isLate ? 1200 : 1000)
    return {
      x: left + width > areaWidth ? left - width : left,
      y,
      width,
      height: Math.floor(width / 0.71),
      duration: fall + (Math.abs(y) / areaHeight) * 1000,
    }
  })
}
