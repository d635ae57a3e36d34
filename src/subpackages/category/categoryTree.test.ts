import type { Category } from '@/services/goods/catalog'

import { findCategoryIndexes, getAllCategoryIds, getChosenScope, toIndexes } from './categoryTree'

const node = (id: number, categorys: string | null, subNavigations: Category[] | null = null): Category => ({
  id,
  name: `分类${id}`,
  categorys,
  subNavigations,
})

const tree = [
  node(1, 'a', [node(11, 'b,c', [node(111, 'c,,d'), node(112, 'e', [node(1121, null)])]), node(12, 'f')]),
  node(2, 'g'),
]

test('the ids of a subtree come once each, without empty ones, in the order in which they are met', () => {
  expect(getAllCategoryIds(tree)).toEqual(['a', 'b', 'c', 'd', 'e', 'f', 'g'])
})

test.each([
  [2, [1]],
  ['12', [0, 1]],
  [1121, [0, 0, 1, 0]],
  [9, undefined],
])('the way to category %p is %p', (id, path) => {
  expect(findCategoryIndexes(id, tree)).toEqual(path)
})

test.each([
  ['a first level opens at its first child, whole', [0], 11, 'b,c,d,e'],
  ['a third level has its own goods', [0, 0, 0], 111, 'c,,d'],
  ['a deeper category stands for its third level', [0, 0, 1, 0], 112, 'e'],
  ['a childless first level has its own goods', [1], 2, 'g'],
  ['a third place that is gone leaves the own goods of the second', [0, 0, 7], 11, 'b,c'],
  ['a first place that is gone asks for nothing', [5], undefined, undefined],
])('%s', (_, path, navigationCategoryId, categoryIds) => {
  const scope = getChosenScope(tree, toIndexes(path))
  expect([scope.navigationCategoryId, scope.categoryIds]).toEqual([navigationCategoryId, categoryIds])
})
