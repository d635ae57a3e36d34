import { countTurn, moveZoom, WHOLE } from './viewerGeometry'

const frame = { width: 400, height: 800 }

test('a picture grows around the fingers, and never leaves its frame', () => {
  const fingers = { x: 100, y: -50 }
  const zoom = moveZoom(WHOLE, fingers, fingers, 2, frame)
  expect(zoom).toEqual({ scale: 2, x: -100, y: 50 })
  expect(moveZoom(zoom, fingers, { x: 900, y: -900 }, 1, frame)).toEqual({ scale: 2, x: 200, y: -400 })
  expect(moveZoom(zoom, fingers, fingers, 0.1, frame)).toEqual(WHOLE)
})

test.each([
  ['a long way', -0.5, 0, 1],
  ['a short way', -0.1, 0, 0],
  ['a flick', 0.1, 1, -1],
  ['a flick back', -0.5, 1, 0],
])('turning by %s', (_, way, speed, turn) => expect(countTurn(way, speed)).toBe(turn))
