import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import '@/platform/testing/patience'
import { ShowStatusEnum } from '@/common/enums/member'
import { getUpgradeGiftRewardCount } from '@/services/member/memberGift'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch, store } from '@/store/store'

import { UpgradeGiftBanner } from './UpgradeGiftBanner'

jest.mock('@/services/member/memberGift')
jest.mock('@/platform/navigation/PageHost', () => ({
  ...jest.requireActual('@/platform/navigation/PageHost'),
  usePageEvents: jest.fn(),
}))

const logIn = (id?: number) =>
  act(async () => void dispatch({ type: MEMBER_SAVE, payload: id ? { id, userSession: '' } : null }))

async function open(showStatusEnum: ShowStatusEnum, waitForReceivingCount: number) {
  const data = { showStatusEnum, waitForReceivingCount }
  jest.mocked(getUpgradeGiftRewardCount).mockImplementation(async () => ({ data: { ...data } }) as never)
  render(
    <Provider store={store}>
      <UpgradeGiftBanner />
    </Provider>,
  )
  await act(async () => {})
}

test.each([
  [ShowStatusEnum.View, 3, '您会员权益已发放，快去看看吧'],
  [ShowStatusEnum.WaitForReceiving, 0, '您有0项会员权益待领取，快去领取吧'],
  [ShowStatusEnum.None, 3, ''],
])('with %s and %i gifts', async (status, count, text) => {
  await logIn(1)
  await open(status, count)
  expect(screen.queryAllByText(/会员权益/).map(({ props }) => props.children)).toEqual(text ? [text] : [])
})

test('a closed banner comes back with the next login, and goes with the logout', async () => {
  jest.mocked(getUpgradeGiftRewardCount).mockClear()
  await logIn()
  await open(ShowStatusEnum.View, 1)
  expect(getUpgradeGiftRewardCount).not.toHaveBeenCalled()
  await logIn(1)
  fireEvent.press(screen.getByLabelText('关闭'))
  expect(screen.toJSON()).toBeNull()
  await logIn(2)
  expect(screen.getByLabelText('关闭')).toBeTruthy()
  await logIn()
  expect(screen.toJSON()).toBeNull()
})
