import { FiltersTypeEnum } from '@/common/enums/search'
import type { ProductFilters } from '@/services/goods/search'

/** What a search is narrowed by. The ids are joined with ",", and empty stands for no limit. */
export interface FilterChoice {
  categoryIds: string
  brandIds: string
  minPrice: string
  maxPrice: string
  showDistribution: boolean
}

export const noFilters = { categoryIds: '', brandIds: '', minPrice: '', maxPrice: '' }

export enum CustomPriceEnum {
  Min = 'min',
  Max = 'max',
}

export type Bounds = Record<CustomPriceEnum, string>

export interface FilterOption {
  id: string
  name: string
  /** Only a price range has them. */
  bounds?: Bounds
}

export type FilterOptions = Record<FiltersTypeEnum, FilterOption[]>

/** What the drawer shows as chosen: the ids of each group's options, and the bounds as they were typed. */
export interface Selection extends Record<FiltersTypeEnum, string[]>, Bounds {
  showDistribution: boolean
}

export const nothingSelected = { categories: [], brands: [], priceRanges: [], min: '', max: '' }

const describeBounds = ({ min, max }: Bounds) => `¥${min || '最低价'}-${max || '最高价'}`

export function transformFiltersParams(filters?: ProductFilters | null): FilterOptions {
  const named = (list: ProductFilters['brands']) =>
    (list ?? []).map(({ id, name }) => ({ id: String(id), name: name ?? '' }))
  return {
    categories: named(filters?.categories),
    brands: named(filters?.brands),
    priceRanges: (filters?.priceRanges ?? []).map(({ minPrice, maxPrice }, index) => {
      const bounds = { min: String(minPrice ?? ''), max: String(maxPrice ?? '') }
      return { id: `price-${index}`, name: describeBounds(bounds), bounds }
    }),
  }
}

/** In the server's order. */
const selectedOf = (selection: Selection, options: FilterOptions, type: FiltersTypeEnum) =>
  options[type].filter(({ id }) => selection[type].includes(id))

/** Whether the row at the head of a group is ticked: "全部", or "不限" for the price. */
export const isWholeGroup = (selection: Selection, options: FilterOptions, type: FiltersTypeEnum) =>
  type === FiltersTypeEnum.Price
    ? selection[type].length === 0 && !selection.min && !selection.max
    : selectedOf(selection, options, type).length === options[type].length

export function tapWholeGroup(
  selection: Selection,
  options: FilterOptions,
  type: FiltersTypeEnum,
): Selection {
  if (type === FiltersTypeEnum.Price) return { ...selection, priceRanges: [], min: '', max: '' }
  const ids = isWholeGroup(selection, options, type) ? [] : options[type].map(({ id }) => id)
  return { ...selection, [type]: ids }
}

export function tapOption(
  selection: Selection,
  type: FiltersTypeEnum,
  { id, bounds }: FilterOption,
): Selection {
  const wasSelected = selection[type].includes(id)
  if (type === FiltersTypeEnum.Price)
    return {
      ...selection,
      priceRanges: [],
      min: '',
      max: '',
      ...(!wasSelected && { priceRanges: [id], ...bounds }),
    }
  const others = selection[type].filter((other) => other !== id)
  return { ...selection, [type]: wasSelected ? others : [...others, id] }
}

export const typeBound = (selection: Selection, which: CustomPriceEnum, text: string): Selection => ({
  ...selection,
  priceRanges: [],
  [which]: text,
})

/** What a folded group says of itself. */
export function summarise(selection: Selection, options: FilterOptions, type: FiltersTypeEnum) {
  const isWhole = isWholeGroup(selection, options, type)
  if (type === FiltersTypeEnum.Price) return isWhole ? '不限' : describeBounds(selection)
  if (isWhole) return '全部'
  return selectedOf(selection, options, type)
    .map(({ name }) => name)
    .join('，')
}

const toWholeYuan = (text: string) => /0*(\d+)/.exec(text)?.[1] ?? ''

/** Whole yuan, the lower bound first. */
export function normaliseBounds(typed: Bounds): Bounds {
  const min = toWholeYuan(typed.min)
  const max = toWholeYuan(typed.max)
  return min && max && Number(min) > Number(max) ? { min: max, max: min } : { min, max }
}

const join = (selected: FilterOption[], field: 'id' | 'name') =>
  selected.map((option) => option[field]).join(',')

export function toFilterChoice(selection: Selection, options: FilterOptions): FilterChoice {
  const { min, max } = normaliseBounds(selection)
  return {
    categoryIds: join(selectedOf(selection, options, FiltersTypeEnum.Categorie), 'id'),
    brandIds: join(selectedOf(selection, options, FiltersTypeEnum.Brand), 'id'),
    minPrice: min,
    maxPrice: max,
    showDistribution: selection.showDistribution,
  }
}

/** Analytics hear the bounds as they were typed. */
export const describeForTracking = (selection: Selection, options: FilterOptions) => ({
  goodsBrand: join(selectedOf(selection, options, FiltersTypeEnum.Brand), 'name'),
  goodsType: join(selectedOf(selection, options, FiltersTypeEnum.Categorie), 'name'),
  goodsPriceRange: selection.min && selection.max ? `${selection.min}-${selection.max}` : '',
})
