import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { UpgradeGiftRewardType, UpgradeGiftStatus } from '@/common/enums/member'
import { pendingPromise } from '@/common/pure/promises'
import { getUpgradeGiftRewardDetial } from '@/services/member/memberGift'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch, store } from '@/store/store'

import { UpgradeGifts } from './UpgradeGifts'

jest.mock('@/services/member/memberGift')

const page = (...amounts: number[]) => ({
  data: {
    totalPage: 2,
    result: amounts.map((rewardValue) => ({
      rewardId: rewardValue,
      giftBag: 1,
      rewardType: UpgradeGiftRewardType.Point,
      rewardValue,
      status: UpgradeGiftStatus.NotReceived,
    })),
  },
})

const gifts = () => screen.getAllByText(/积分$/).map(({ props }) => props.children)
const asked = () => jest.mocked(getUpgradeGiftRewardDetial).mock.calls.map(([query]) => query.page)

async function reachTheEnd() {
  jest.advanceTimersByTime(1000)
  const nativeEvent = {
    contentOffset: { x: 100 },
    layoutMeasurement: { width: 390 },
    contentSize: { width: 490 },
  }
  await act(async () => fireEvent.scroll(screen.getByText('10积分'), { nativeEvent }))
}

beforeEach(async () => {
  jest.useFakeTimers()
  jest.spyOn(console, 'warn').mockImplementation()
  dispatch({ type: MEMBER_SAVE, payload: { id: 1, userSession: '' } })
  jest
    .mocked(getUpgradeGiftRewardDetial)
    .mockReset()
    .mockResolvedValueOnce(page(10, 20) as never)
  render(
    <Provider store={store}>
      <UpgradeGifts />
    </Provider>,
  )
  await act(async () => {})
})

test('a page that failed is asked for again', async () => {
  jest.mocked(getUpgradeGiftRewardDetial).mockRejectedValueOnce(new Error('offline'))
  await reachTheEnd()
  expect(gifts()).toEqual(['10积分', '20积分'])
  jest.mocked(getUpgradeGiftRewardDetial).mockResolvedValueOnce(page(30) as never)
  await reachTheEnd()
  expect(gifts()).toEqual(['10积分', '20积分', '30积分'])
  await reachTheEnd()
  expect(asked()).toEqual([1, 2, 2])
})

test("a late page never joins another member's gifts", async () => {
  const [late, answerLate] = pendingPromise<unknown>()
  jest.mocked(getUpgradeGiftRewardDetial).mockReturnValueOnce(late as never)
  await reachTheEnd()
  jest.mocked(getUpgradeGiftRewardDetial).mockResolvedValueOnce(page(70) as never)
  await act(async () => dispatch({ type: MEMBER_SAVE, payload: { id: 2, userSession: '' } }))
  await act(async () => answerLate(page(30)))
  expect(gifts()).toEqual(['70积分'])
})
