import { readSearchOptions } from './searchOptions'

test.each([
  ['[{"key":"goods","value":"商品"}]', ['商品', '活动']],
  ['[{"key":"activity","value":"展览"},{"key":"notes","value":"笔记"}]', ['笔记', '活动']],
  ['[]', []],
  ['{"key":"goods"}', []],
  ['[null', []],
  [undefined, []],
])('%s gives the tabs %j', (searchOption, tabs) => {
  expect(readSearchOptions(searchOption).map(({ value }) => value)).toEqual(tabs)
})
