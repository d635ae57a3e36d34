/*
 * Pins down how the shop texts join their pieces and what they drop when floors, tags or rule
 * values are missing.
 */
import { categoriesAndFloor, floorsText, pointRulesOf } from './shopTexts'

/**
 * The tags share one id, as the texts read only name and type.
 */
const tag = (name: string, type: string) => ({ id: 1, name, type })

test('the floors leave out what is missing', () => {
  expect(floorsText({ floors: [{ floorName: 'L1', floorAddress: '101' }, { floorName: 'L2' }] })).toBe(
    'L1-101,L2',
  )
  expect(floorsText({ floors: null })).toBe('')
})

// The second case has a service tag only: it adds no name, yet the bar before the floor stays.
test.each([
  [{ tags: [tag('甲', 'CATEGORY_TAG'), tag('乙', 'CATEGORY_TAG')], floorName: 'L1' }, '甲 乙｜L1'],
  [{ tags: [tag('自提', 'SERVICE_TAG')], merchantFloors: [{ subsiteFloorName: 'L2' }] }, '｜L2'],
  [{ tags: null, floorName: 'L1' }, 'L1'],
  [{ merchantFloors: [] }, ''],
])('the second line of a card, case %#', (shop, line) => {
  expect(categoriesAndFloor(shop)).toBe(line)
})

// An award of 0 drops the spending rule but not the birthday rule beside it.
test.each([
  [{ lowerValue: 100, awardValue: 10, festivalTimes: 2 }, ['每满100元,送10积分', '积分x2']],
  [{ lowerValue: 100, awardValue: 0, birthdayTimes: 3 }, ['积分x3']],
  [null, []],
])('only complete point rules show, case %#', (promotion, rules) => {
  expect(pointRulesOf({ promotion }).map(({ words }) => words.join(''))).toEqual(rules)
})
