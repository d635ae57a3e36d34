/*
 * Checks what sumBaskets leaves to pay, one amount for each merchant, using the seeded goods and
 * promotions. No prices are passed, so the lines cost what they cost this member.
 */
import { goodsById, goodsIdOf } from '../../goods/records/goods'
import { productIds } from '../../goods/records/productIds'
import { memberIds } from '../../member/memberIds'
import { promotionIds } from '../../promotions/records/cartPromotions'
import { choosePresents } from './cart'
import { sumBaskets } from './cartSums'

/**
 * Object.entries lists whole-number keys in ascending order, so baskets follow the product ids and
 * not the order a case is written in.
 */
const payableFor = (quantities: Record<number, number>) =>
  sumBaskets(
    memberIds.linXia,
    Object.entries(quantities).map(([id, quantity]) => ({
      goods: goodsById(goodsIdOf(Number(id))),
      quantity,
    })),
  ).map(({ payable }) => payable)

// Five pieces hold two pairs, so two are halved: at 19 each, 95 less 19 is 76.
test.each([
  ['below a threshold', { [productIds.estimatePrice]: 1 }, [160]],
  ['money off', { [productIds.estimatePrice]: 2 }, [270]],
  ['every second piece at half price', { 2221: 5 }, [76]],
  ['the three dearest at a fixed price', { 2021: 2, 2024: 2 }, [55]],
  ['grams, and a basket for each merchant', { [productIds.weighed]: 500, [productIds.cheap]: 1 }, [49, 5]],
])('%s', (_, quantities, payable) => expect(payableFor(quantities)).toEqual(payable))

test('an add-on is paid for only while its promotion is reached', () => {
  choosePresents(memberIds.linXia, 1, promotionIds.addOn, [2232])
  expect(payableFor({ [productIds.bodyLotion]: 1 })).toEqual([148.9])
  expect(payableFor({ 2233: 1 })).toEqual([19])
})
