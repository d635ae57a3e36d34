import { addressLine, shortenName } from './profileTexts'

test.each([
  ['一二三四五六七八', '一二三四五六七八'],
  ['一二三四五六七🍑九', '一二三四五六七🍑...'],
  [null, ''],
])('the name %s reads "%s"', (name, text) => expect(shortenName(name)).toBe(text))

test('an address leaves out what a floor lacks', () =>
  expect(addressLine([{ name: 'F1', address: 'A-101' }, { address: 'B2' }])).toBe('F1-A-101,B2'))
