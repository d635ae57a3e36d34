import { dimensions, findUnscored, optionsOf, toCommentItems, toggleTag } from './dimensions'

const quality = dimensions[0]!

test('options come with the score, and turn friendly at four stars', () => {
  expect([undefined, 3, 4].map((starScore) => optionsOf(quality, { starScore })[0]?.name)).toEqual([
    undefined,
    '做工一般',
    '品质很好',
  ])
})

test('the first dimension without a score is asked for', () => {
  expect(findUnscored({ 服务态度: { starScore: 5 } })).toBe(quality)
})

test('hidden tags are sent, an emptied choice is an empty list, and an untouched one is absent', () => {
  const items = toCommentItems({
    商品质量: { ...toggleTag({ starScore: 4 }, '品质很好'), starScore: 2 },
    服务态度: toggleTag(toggleTag({ starScore: 5 }, '热情周到'), '热情周到'),
    购物环境: { starScore: 3 },
  })
  expect(items).toStrictEqual([
    { name: '商品质量', starScore: 2, tags: ['品质很好'] },
    { name: '服务态度', starScore: 5, tags: [] },
    { name: '购物环境', starScore: 3 },
  ])
})
