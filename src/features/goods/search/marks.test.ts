import { markWord } from './marks'

test.each([
  ['abc shoes ab', 'AB', '[AB]c shoes [AB]'],
  ['咖啡(热)*2', '(热)*', '咖啡[(热)*]2'],
  ['axb', 'a.b', 'axb'],
  ['<b>茶</b>', '$&', '<b>茶</b>'],
  ['茶', '', '茶'],
])('in %s the typed %s reads %s', (name, typed, shown) => {
  const stretches = markWord(name, typed).map(({ text, isMarked }) => (isMarked ? `[${text}]` : text))
  expect(stretches.join('')).toBe(shown)
})
