import { FiltersTypeEnum } from '@/common/enums/search'

import {
  CustomPriceEnum,
  normaliseBounds,
  nothingSelected,
  type Selection,
  summarise,
  tapOption,
  tapWholeGroup,
  toFilterChoice,
  transformFiltersParams,
  typeBound,
} from './filterChoice'

const { Brand, Categorie, Price } = FiltersTypeEnum
const options = transformFiltersParams({
  categories: null,
  brands: [
    { id: 12, name: '青禾' },
    { id: 7, name: '木色' },
    { id: 3, name: 'NOVA' },
  ],
  priceRanges: [
    { minPrice: 0, maxPrice: 100 },
    { minPrice: 100, maxPrice: 200 },
  ],
})
const start: Selection = { ...nothingSelected, showDistribution: false }

test.each([
  ['300', '0100', '100', '300'],
  ['9', '10', '9', '10'],
  ['0.5', '12.99', '0', '12'],
  ['000', '贵', '0', ''],
  ['', '¥50', '', '50'],
])('the bounds "%s" and "%s" become "%s" and "%s"', (typedMin, typedMax, min, max) => {
  expect(normaliseBounds({ min: typedMin, max: typedMax })).toEqual({ min, max })
})

test('one price range at a time fills the bounds, and typing lets go of it', () => {
  const [low, high] = options[Price]
  const chosen = tapOption(tapOption(start, Price, low!), Price, high!)
  expect(chosen).toMatchObject({ priceRanges: ['price-1'], min: '100', max: '200' })
  expect(tapOption(chosen, Price, high!)).toEqual(start)
  expect(tapWholeGroup(chosen, options, Price)).toEqual(start)

  const typed = typeBound(chosen, CustomPriceEnum.Min, '')
  expect(typed.priceRanges).toEqual([])
  expect(summarise(typed, options, Price)).toBe('¥最低价-200')
  expect(summarise(tapOption(start, Price, low!), options, Price)).toBe('¥0-100')
})

test('brands keep the order of their list, and "全部" first fills the group, then empties it', () => {
  const [first, second] = options[Brand]
  const two = tapOption(tapOption(start, Brand, second!), Brand, first!)
  expect(toFilterChoice(two, options).brandIds).toBe('12,7')
  expect(summarise(two, options, Brand)).toBe('青禾，木色')

  const all = tapWholeGroup(two, options, Brand)
  expect(toFilterChoice(all, options).brandIds).toBe('12,7,3')
  expect(tapWholeGroup(all, options, Brand)).toEqual(start)
  expect(summarise(start, options, Categorie)).toBe('全部')
})
