/*
 * Pins down how the wall searches its cards and how it finds a merchant's mall.
 */
import { findBrands, type Merchant, subsiteOf } from './brands'

/**
 * The shared id makes "12" the mall to fall back on.
 */
const merchant = (merchantName?: string): Merchant => ({ id: '12,345', merchantId: 345, merchantName })

test('a search keeps the merchants with the words in their names, and the cards that have any', () => {
  const cards = [
    { title: 'L1', entities: [merchant('NOVA'), merchant('木色'), merchant()] },
    { title: 'L2', entities: [merchant('青禾')] },
    { title: 'L3' },
  ]
  // Spaces and case don't count, and a merchant without a name never matches.
  expect(findBrands(cards, ' nova ')).toEqual([{ title: 'L1', entities: [merchant('NOVA')] }])
  expect(findBrands(cards, 'zara')).toEqual([])
  // Blank words return the very same array, not a copy.
  expect(findBrands(cards, ' ')).toBe(cards)
})

test.each([
  [{ subSiteId: 1, subsiteId: 2 }, 1],
  [{ subsiteId: 2 }, 2],
  [{}, '12'],
])('the mall of a merchant with %j', (given, subsite) => {
  expect(subsiteOf({ ...merchant(), ...given })).toBe(subsite)
})
