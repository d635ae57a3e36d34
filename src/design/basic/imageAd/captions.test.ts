import { getBarHeight } from './captions'

const title = (length: number) => '春'.repeat(length)

test.each([
  ['no picture', [], 0],
  ['pictures without words', [{}, { title: '' }], 0],
  ['a title that fits its line', [{ title: title(20) }], 48 + 72],
  ['a title that needs a second line', [{ title: title(21) }], 96 + 72],
  ['the longest of several', [{ title: title(3) }, { title: title(3), subTitle: title(3) }], 88 + 72],
])('the room for the words of %s', (_, entries, height) => {
  expect(getBarHeight(entries, () => 686)).toBe(height)
})

test('there is no room for the words', () => {
  expect(getBarHeight([{ title: '春' }], () => -10)).toBe(48 + 72)
})
