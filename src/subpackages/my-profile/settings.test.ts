import { CouponRuleMode, CouponRuleSource } from '@/common/enums/coupon'
import { sensors } from '@/platform/partners/sensors'
import { getStructuresById } from '@/services/mall/structure'
import { restorePrivacySwitches, setPrivacySwitch } from '@/session/privacySwitches'
import { LOCATION_SAVE } from '@/store/slices/subsite'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch, getState } from '@/store/store'

import { maskDeviceId, maskPosition } from './disclosure/masks'
import { describeAssets } from './pages/close-account/describeAssets'
import { loadAgreement } from './pages/privacy-agreement/loadAgreement'

jest.mock('@/services/mall/structure')

const { Online, Offline } = CouponRuleSource
const { GenerateCouponCode, PrepareCouponCode } = CouponRuleMode

test.each([
  [[Online], [GenerateCouponCode], 1],
  [[Online, Offline], [PrepareCouponCode], 6],
  [[Offline], [GenerateCouponCode, PrepareCouponCode], 4],
])('a closing member hears only of the coupons of %j, %j', (couponSources, couponModes, count) => {
  const assets = {
    withdrawalAccount: '0.00',
    pointAmount: 0.004,
    gold: null,
    memberCouponCount: 1,
    memberThirdCouponCodeCount: 2,
    memberThirdCouponCount: 4,
    memberBalanceCouponAmount: 50,
    memberBalanceCouponAlias: '礼券',
  }
  expect(describeAssets(assets, { couponSources, couponModes })).toBe(`优惠券数量${count}，礼券50`)
})

test('position and identifier are shown masked', () => {
  expect(maskPosition({ latitude: 30.2741, longitude: -118.5 })).toBe('30.**，-118.**')
  expect(maskPosition({ latitude: 0, longitude: 120 })).toBe('，120.**')
  expect(maskDeviceId('123e4567-e89b-12d3-a456-426614174000')).toBe('123e4567-****-****-****-426614174000')
  expect(maskDeviceId('0123456789abcdef')).toBe('0123********cdef')
})

test.each([
  [{ type: 'arithmetic' }, { title: '算法', html: 'a' }],
  [{ title: '隐私协议' }, { title: '隐私', html: 'p' }],
  [{}, { title: '', html: '' }],
])('the agreement for %j', async (query, agreement) => {
  const data = {
    sections: [{ name: '算法', contentOrText: 'a' }],
    children: [{ id: 20311, name: '隐私', sections: [{ contentOrText: 'p' }] }],
  }
  jest.mocked(getStructuresById).mockResolvedValue({ data } as never)
  expect(await loadAgreement(query)).toEqual(agreement)
})

test('a refusal of analysis holds from the start, and one of positioning forgets the position', async () => {
  jest.useFakeTimers()
  const log = jest.spyOn(console, 'log').mockImplementation()
  await $Storage.set(StorageKey.PrivacySwitches, { analysis: false })
  await $Storage.set(StorageKey.LatitudeAndLongitude, '{}')
  await restorePrivacySwitches()
  sensors.init({ server_url: '', show_log: true })
  expect(log).not.toHaveBeenCalled()

  await setPrivacySwitch('analysis', true)
  sensors.track('tap')
  expect(log).toHaveBeenCalledTimes(1)

  dispatch({ type: LOCATION_SAVE, payload: { lat: 30.3, lon: 120.1 } })
  await setPrivacySwitch('position', false)
  expect(await $Storage.get(StorageKey.LatitudeAndLongitude)).toBeUndefined()
  expect(getState().subsite.location).toBeNull()
  jest.useRealTimers()
})
