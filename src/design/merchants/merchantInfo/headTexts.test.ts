import { describeFloors, describeSales } from './headTexts'

test('an address leaves out what is missing, and its dash', () => {
  const floors = [
    { subsiteFloorName: '1F', merchantFloorAddress: 'A01' },
    { subsiteFloorName: '2F', merchantFloorAddress: null },
  ]
  expect(describeFloors(floors)).toBe('1F-A01,2F')
  expect(describeFloors(null)).toBe('')
})

test.each([
  [true, 12, '12件在售'],
  [true, 0, '即将开售'],
  [true, null, '即将开售'],
  [false, 12, ''],
])('shown: %s, %s goods', (showSalesQuantity, salesQuantity, line) => {
  expect(describeSales({ showSalesQuantity, salesQuantity })).toBe(line)
})
