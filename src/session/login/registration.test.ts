import { getCurrentPages, navigateTo } from '@/platform/navigation/router'
import { showDialog } from '@/platform/overlays/dialog'
import { getProfile } from '@/services/member/memberAccount'
import { passportsRegisterV2 } from '@/services/member/passport'
import { tenantRecord } from '@/store/settings'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { TENANT_SAVE } from '@/store/slices/tenant'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch, getState } from '@/store/store'

import { getAvailableSubsites } from '../mall/availableSubsites'
import { installLoginHandlers } from './loginHandlers'
import { gotoCreateMemberCardV2, loginGoBack } from './loginReturn'
import { multiterminalPreRegisterV2, type PlateChoice } from './registration'

jest.mock('@/platform/overlays/dialog')
jest.mock('@/platform/navigation/router')
jest.mock('@/platform/device/badge')
jest.mock('@/platform/partners/push', () => ({ getPushId: async () => Promise.reject(new Error('no push')) }))
jest.mock('@/services/errorReporter')
jest.mock('@/services/member/memberAccount')
jest.mock('@/services/member/memberCardLevel')
jest.mock('@/services/member/passport')
jest.mock('../mall/availableSubsites', () => ({
  ...jest.requireActual('../mall/availableSubsites'),
  getAvailableSubsites: jest.fn(),
}))
jest.mock('../serverOutage')
jest.mock('./loginReturn')
jest.mock('../tracking/tracker')

const answered = <Data>(data: Data) => ({ data }) as never
const member = { memberId: 7, userSession: 'session', newMember: true }
const expectNewcomerGift = jest.fn()
const tenant = (change: object) => dispatch({ type: TENANT_SAVE, payload: { ...tenantRecord, ...change } })
/** Registers somebody who waits for the answer. */
const register = async (...given: Parameters<typeof multiterminalPreRegisterV2>) =>
  (await multiterminalPreRegisterV2(...given))?.()
const sent = () => jest.mocked(passportsRegisterV2).mock.calls[0]?.[0]

/** The member picks the first style of two. */
const choose = () =>
  jest.mocked(navigateTo).mockImplementation(async ({ record }) => {
    const plate = { id: 2, name: '法式优雅', pictureUrl: 'dress.png' }
    ;(record as PlateChoice).callback([plate])
  })

beforeEach(async () => {
  jest.clearAllMocks()
  await $Storage.clear()
  installLoginHandlers({ followLink() {}, expectNewcomerGift })
  dispatch({ type: SUBSITE_SAVE, payload: { id: 9, subsiteName: '停业的广场' } })
  tenant({})
  choose()
  jest.mocked(getCurrentPages).mockReturnValue([])
  jest.mocked(showDialog).mockResolvedValue({ confirm: true, cancel: false })
  jest.mocked(passportsRegisterV2).mockResolvedValue(answered(member))
  jest.mocked(getProfile).mockResolvedValue(answered({ nickName: '枫友' }))
  jest.mocked(getAvailableSubsites).mockResolvedValue([{ id: 1, subsiteName: '澜枫广场' }])
})

test('a new number is registered in a mall that is open, with the styles that were chosen, and asked for a card', async () => {
  await $Storage.set(StorageKey.ShareCode, 'friend')
  await $Storage.set(StorageKey.OpenBoxActivityId, 5)
  await register({ mobile: '13900000000', encryptedData: 'proof' })
  expect(sent()).toMatchObject({
    mobile: '13900000000',
    encryptedData: 'proof',
    shareCode: 'friend',
    subsiteId: '1',
    extValue: { openBoxActivityId: 5 },
    styleLabels: [{ id: 2, name: '法式优雅' }],
  })
  expect(getState()).toMatchObject({
    member: { entity: { id: 7 } },
    profile: { entity: { nickName: '枫友' } },
  })
  expect(expectNewcomerGift).toHaveBeenCalled()
  expect(gotoCreateMemberCardV2).toHaveBeenCalledWith()
})

test('where nobody knows which malls are open, the present one will do', async () => {
  jest.mocked(getAvailableSubsites).mockResolvedValue([])
  await register({ mobile: '13900000000' })
  expect(sent()?.subsiteId).toBe('9')
})

test.each([
  ['', 'friend'],
  [null, 'friend'],
  ['typed', 'typed'],
])('with the code %p in the form, a visitor who came by an invitation sends %p', async (typed, code) => {
  await $Storage.set(StorageKey.ShareCode, 'friend')
  await register({ mobile: '13900000000', shareCode: typed as string })
  expect(sent()?.shareCode).toBe(code)
})

test('without member cards the member goes back; without styles nobody is asked for them', async () => {
  tenant({ supportMemberCard: false, supportRegisterBindPlates: false })
  await register({ mobile: '13900000000' })
  expect(navigateTo).not.toHaveBeenCalled()
  expect(loginGoBack).toHaveBeenCalledWith(true)
})

test('who leaves the choice of styles is not registered, and hears of no failure', async () => {
  jest.mocked(navigateTo).mockImplementation(async ({ record }) => (record as PlateChoice).callback())
  expect(await multiterminalPreRegisterV2({ mobile: '13900000000' })).toBeUndefined()
  expect(passportsRegisterV2).not.toHaveBeenCalled()
  expect(showDialog).not.toHaveBeenCalled()
})

test('the open-card page registers in the mall that it names, and goes on by itself', async () => {
  await multiterminalPreRegisterV2({ mobile: '13900000000', subsiteId: '3' }, true)
  expect(sent()?.subsiteId).toBe('3')
  expect(gotoCreateMemberCardV2).not.toHaveBeenCalled()
  expect(loginGoBack).not.toHaveBeenCalled()
})

test.each([
  ['told', false, 1],
  ['left to the open-card page', true, 0],
])('a refused registration is %s, and reaches the caller', async (_, silent, dialogs) => {
  jest.mocked(passportsRegisterV2).mockRejectedValue(new Error('refused'))
  await expect(register({ mobile: '13900000000' }, silent)).rejects.toThrow('refused')
  expect(showDialog).toHaveBeenCalledTimes(dialogs)
})

test('whoever is registered is not told otherwise because their profile did not load', async () => {
  jest.mocked(getProfile).mockRejectedValue(new Error('away'))
  await register({ mobile: '13900000000' })
  expect(showDialog).not.toHaveBeenCalled()
  expect(gotoCreateMemberCardV2).toHaveBeenCalled()
})
