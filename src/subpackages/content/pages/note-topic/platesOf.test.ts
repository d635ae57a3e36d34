import { platesOf } from './platesOf'

const plate = (id: number, sequence: number) => ({ id, name: String(id), sequence })

test('the plates of what was found stand once each, by their sequence, and ties as they came', () => {
  const topics = [
    { id: 1, name: '甲', plates: [plate(30, 2), plate(20, 2)] },
    { id: 2, name: '乙', plates: null },
    { id: 3, name: '丙', plates: [plate(20, 2), plate(10, 1)] },
  ]
  expect(platesOf(topics).map(({ id }) => id)).toEqual([10, 30, 20])
})
