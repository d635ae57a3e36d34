import { toMobile } from './MobileField'

test.each([
  ['139 1234 5678', '13912345678'],
  ['+86 139-1234-5678', '13912345678'],
  ['１３９１２３４５６７８', '13912345678'],
  ['139******78', '139******78'],
  ['8613', '8613'],
])('%s is taken as %s', (pasted, expected) => {
  expect(toMobile(pasted)).toBe(expected)
})
