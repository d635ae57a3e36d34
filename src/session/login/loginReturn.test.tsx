import { act } from '@testing-library/react-native'

import { PassportsMemberLoginResult } from '@/common/enums/member'
import { getBackParams } from '@/platform/navigation/backParams'
import { getCurrentPages, navigateTo, reLaunch, switchTab } from '@/platform/navigation/router'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch } from '@/store/store'
import { openHome } from '@/store/testing/openPage'

import { expireMember, saveMember } from '../member/member'
import { installLoginHandlers } from './loginHandlers'
import { gotoCreateMemberCardV2, loginGoBack } from './loginReturn'

jest.mock('../messages/messages', () => ({ getMessageUnreads: () => () => {}, clearUnreads: () => () => {} }))

const login = '/subpackages/login/pages/login-choice/index'
const openCard = '/subpackages/create-member-card/index'
const link = { type: 'navigate', params: { target: 'birthdayMarketing' } }
const followLink = jest.fn()

const remembered = () => $Storage.get(StorageKey.LoginOperator)
const paths = () => getCurrentPages().map(({ path }) => path)

beforeEach(async () => {
  followLink.mockClear()
  installLoginHandlers({ followLink, expectNewcomerGift() {} })
  await openHome(() => null, { [login.slice(1)]: () => null, [openCard.slice(1)]: () => null })
  await act(() => navigateTo({ url: login }))
  await $Storage.set(StorageKey.LoginOperator, link)
})

test.each([1, 5])(
  'the member goes back (%i pages asked for) and on to where the link led, once',
  async (num) => {
    await act(() => loginGoBack(true, num))
    expect(paths()).toEqual(['/pages/home/index'])
    expect(getBackParams()).toEqual({ isLogin: true, isNewcomerGiftPopupOpened: true })
    await act(() => navigateTo({ url: login }))
    await act(() => loginGoBack(false))
    expect(followLink.mock.calls).toEqual([[link.type, link.params]])
  },
)

test.each([
  ['the same member finds them again', 1, ['/pages/home/index', openCard]],
  ['another member does not', 2, ['/pages/home/index']],
])('a session ends over open pages: %s', async (_, id, left) => {
  await act(() => switchTab({ url: '/pages/home/index' }))
  dispatch(saveMember({ id: 1, userSession: 'first' }))
  await act(() => navigateTo({ url: openCard }))
  dispatch(expireMember())
  await act(() => navigateTo({ url: login }))
  await act(async () => dispatch(saveMember({ id, userSession: 'next' })))
  await act(() => loginGoBack(false))
  expect(paths()).toEqual(left)
})

test('a login page from which a notification has led on closes with the login', async () => {
  for (const url of [openCard, login]) await act(() => navigateTo({ url }))
  await act(() => loginGoBack(false))
  expect(paths()).toEqual(['/pages/home/index', openCard])
})

test('from a page with none below it the member goes home, and the link waits', async () => {
  await act(() => reLaunch({ url: login }))
  await act(() => loginGoBack(false))
  expect(paths()).toEqual(['/pages/home/index'])
  expect(followLink).not.toHaveBeenCalled()
  expect(await remembered()).toEqual(link)
})

test('a login reaches the open-card page in memory, and nothing of it stands in the address', async () => {
  const loginResult = PassportsMemberLoginResult.CreateCardRegister
  const proof = { mobile: '13900000000', encryptedData: 'sealed', iv: 'start' }
  await act(async () => gotoCreateMemberCardV2({ loginResult, ...proof }, true))
  const page = getCurrentPages().at(-1)!
  expect(paths()).toEqual(['/pages/home/index', openCard])
  expect(page.params).toEqual({})
  expect(page.record).toEqual({
    ...proof,
    needCoerceCreateCard: true,
    avatarUrl: '',
    nickName: '',
    isMobileLogin: true,
  })
})
