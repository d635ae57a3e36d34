import { calculatePosition, parseWatermarks } from './watermarks'

const strip = { watermark: { fileUrl: 'a.png' }, position: { x: 0, y: 0.8 }, size: { width: 1, height: 0.2 } }

test.each([null, '', '[]', '{"a":1}', 'null', '[{'])('%j lays nothing over the picture', (config) => {
  expect(parseWatermarks(config)).toEqual([])
})

test('incomplete entries are passed over, and the others placed by fractions of the box', () => {
  const config = JSON.stringify([null, { ...strip, size: null }, { ...strip, watermark: {} }, strip])
  expect(parseWatermarks(config).map(calculatePosition)).toEqual([
    { position: 'absolute', left: '0%', top: '80%', width: '100%', height: '20%' },
  ])
})
