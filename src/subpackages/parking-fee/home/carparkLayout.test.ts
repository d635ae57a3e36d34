import { CarparkCheckoutType, CarparkModuleConfigVisibleSettingEnum } from '@/common/enums/parking'
import type { CarparkInfo } from '@/services/parking/carpark'

import { getCarparkLayout } from './carparkLayout'

const forLevels = {
  visibilitySetting: CarparkModuleConfigVisibleSettingEnum.VisibleMemberCardLevel,
  visibleMemberCardLevel: ['1', '2'],
}
const moduleConfigs = [
  { moduleType: 'CARPARK_ORDER', visible: true, sequence: 1 },
  { moduleType: 'MY_VEHICLE', visible: false, sequence: 2 },
  { moduleType: 'CUSTOM', visible: true, sequence: 3, config: forLevels },
]

test.each([
  [null, 2, ['CARPARK_ORDER', 'CUSTOM']],
  [null, 3, ['CARPARK_ORDER']],
  [CarparkCheckoutType.Tripartite, undefined, []],
])('with the checkout %s, the card level %s sees %j', (checkoutType, level, expected) => {
  const { modules } = getCarparkLayout({ checkoutType, moduleConfigs }, level)
  expect(modules.map(({ moduleType }) => moduleType)).toEqual(expected)
})

test('a typed plate can be asked for, unless the operator has switched that off', () => {
  const buttonsOf = (carpark: CarparkInfo) =>
    getCarparkLayout(carpark).buttons.map(({ moduleType }) => moduleType)
  expect(buttonsOf({ pageContentConfigs: null })).toEqual(['PAGE_CONTENT_QUERY_PAYMENT'])
  expect(buttonsOf({ pageContentConfigs: [] })).toEqual([])
})
