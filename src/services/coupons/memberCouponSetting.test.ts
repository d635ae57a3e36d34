import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'

import { backEndAnswers } from '../testing/backEnd'
import {
  defaultMemberCouponSetting,
  getSubsiteMemberCouponSetting,
  type MemberCouponSetting,
} from './memberCouponSetting'

const settingIn = (id: number) => {
  dispatch({ type: SUBSITE_SAVE, payload: { id, subsiteName: '' } })
  return getSubsiteMemberCouponSetting()
}

test('a setting is asked for once for all the malls that share it', async () => {
  const setting: MemberCouponSetting = { ...defaultMemberCouponSetting, subsites: [{ id: 5 }, { id: 8 }] }
  const calls = backEndAnswers(setting)
  expect(await getSubsiteMemberCouponSetting()).toBe(defaultMemberCouponSetting)
  expect(await settingIn(5)).toBe(setting)
  expect(await settingIn(8)).toBe(setting)
  expect(calls.map(({ line }) => line)).toEqual(['GET /WEB-API/public/member_coupon_settings/5'])
})

test('a setting that names no malls holds for its own, and hinders no other', async () => {
  const setting = { ...defaultMemberCouponSetting, subsites: null }
  const calls = backEndAnswers(setting)
  expect(await settingIn(11)).toBe(setting)
  expect(await settingIn(12)).toBe(setting)
  expect(calls).toHaveLength(2)
})

test('a mall without a setting has the usual one, and is not asked again', async () => {
  const calls = backEndAnswers('')
  expect(await settingIn(9)).toBe(defaultMemberCouponSetting)
  expect(await settingIn(9)).toBe(defaultMemberCouponSetting)
  expect(calls).toHaveLength(1)
})

test('a setting without its lists hides no coupons', async () => {
  backEndAnswers({ couponSources: null, couponModes: null })
  const { couponSources, couponModes } = defaultMemberCouponSetting
  expect(await settingIn(13)).toEqual({ couponSources, couponModes })
})
