/**
 * How far the wheel turns, clockwise and in degrees, to stop in the middle half of a segment. The first segment stands
 * under the pointer at rest, and the others follow clockwise.
 */
export function getLuckDeg(
  luckNumber: number,
  typeNumber: number,
  circleNumber: number,
  random = Math.random(),
) {
  const segments = Math.max(1, typeNumber)
  const segment = Math.floor(36000 / segments) / 100
  const middle = segment * (segments - luckNumber + 1)
  const luckDeg = Math.floor(middle - segment / 4 + (random * segment) / 2)
  return { luckDeg, totalLuckDeg: 360 * circleNumber + luckDeg }
}
