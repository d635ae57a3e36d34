import { shortenGreeting } from './shortenGreeting'

test.each([
  ['abcdefg', 'abcdefg'],
  ['abcdefgh', 'abcdefgh...'],
  ['一二三四五六七八', '一二三四五六...'],
  ['abcdefg🌷🌷', 'abcdefg🌷...'],
])('%s shows as %s', (text, shown) => expect(shortenGreeting(text)).toBe(shown))
