import type { Id } from '@/services/client'
import type { Category } from '@/services/goods/catalog'

/** What a list of goods is asked for with. The ids are joined with ",". */
export interface CategoryScope {
  navigationCategoryId?: number
  categoryIds?: string
  virtualCategoryIds?: string
}

/** The chosen place on each level. On the third, 0 is the whole second-level category and 1 its first child. */
export interface Indexes {
  firstIndex: number
  secondIndex: number
  thirdIndex: number
}

function collectIds(nodes: Category[], field: 'categorys' | 'virtualCategorys'): string[] {
  const ids = nodes.flatMap((node) => [
    ...(node[field] ?? '').split(','),
    ...collectIds(node.subNavigations ?? [], field),
  ])
  return [...new Set(ids.filter(Boolean))]
}

export const getAllCategoryIds = (nodes: Category[]) => collectIds(nodes, 'categorys')
export const getAllVirtualCategoryIds = (nodes: Category[]) => collectIds(nodes, 'virtualCategorys')

/** The way down to a category: its place on each level. */
export function findCategoryIndexes(id: Id, nodes?: Category[] | null): number[] | undefined {
  for (const [index, node] of (nodes ?? []).entries()) {
    const below = node.id === Number(id) ? [] : findCategoryIndexes(id, node.subNavigations)
    if (below) return [index, ...below]
  }
  return undefined
}

export const toIndexes = ([firstIndex = 0, secondIndex = 0, third = -1]: number[]): Indexes => ({
  firstIndex,
  secondIndex,
  thirdIndex: third + 1,
})

const getOwnScope = (node?: Category): CategoryScope => ({
  navigationCategoryId: node?.id,
  categoryIds: node?.categorys ?? undefined,
  virtualCategoryIds: node?.virtualCategorys ?? undefined,
})

/** A category with all that stands below it. */
export const getWholeScope = (node?: Category): CategoryScope =>
  node
    ? {
        navigationCategoryId: node.id,
        categoryIds: getAllCategoryIds([node]).join(','),
        virtualCategoryIds: getAllVirtualCategoryIds([node]).join(','),
      }
    : {}

/** The deepest chosen category that exists: the places outlive a change of mall, whose tree may be smaller. */
export function getChosenScope(categories: Category[], { firstIndex, secondIndex, thirdIndex }: Indexes) {
  const first = categories[firstIndex]
  const second = first?.subNavigations?.[secondIndex]
  if (second && thirdIndex === 0) return getWholeScope(second)
  return getOwnScope(second?.subNavigations?.[thirdIndex - 1] ?? second ?? first)
}
