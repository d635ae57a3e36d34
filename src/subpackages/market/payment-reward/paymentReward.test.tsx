import { act, fireEvent, screen } from '@testing-library/react-native'

import {
  PayAwardMemberEventMarketLogItemActivityType as ActivityType,
  PayAwardMemberEventMarketLogItemAwardType as AwardType,
  PayAwardEventMarketConsumeCondition as Condition,
  PayAwardEventMarketStepAwardItemCouponStatus as Status,
  PayAwardEventMarketType,
} from '@/common/enums/payAward'
import { appRouter } from '@/platform/navigation/appRouter'
import {
  getMinePayAwardEventMarket,
  getPayAwardEventMarket,
  putPayAwardMemberEventMarketLogItems,
} from '@/services/payment/payAward'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'
import { openPage } from '@/store/testing/openPage'

import PaymentReward from './index'

jest.mock('@/platform/overlays/toast')
jest.mock('@/services/errorReporter')
jest.mock('@/services/payment/payAward')
jest.mock('@/session/tracking/tracker')

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const activity = {
  type: PayAwardEventMarketType.PayAward,
  consumeCondition: Condition.ScopeSameDay,
  steps: [{ totalMoneyMin: 100 }],
}

async function open(mine: unknown) {
  dispatch({ type: SUBSITE_SAVE, payload: { id: 2, subsiteName: '' } })
  dispatch({ type: 'member/save', payload: { id: 1, userSession: 'session' } })
  jest.mocked(getPayAwardEventMarket).mockResolvedValue({ data: [activity] } as never)
  jest.mocked(getMinePayAwardEventMarket).mockResolvedValue({ data: mine } as never)
  await openPage('/subpackages/market/payment-reward/index', PaymentReward)
}

test('what must be spent shows even if the awards come in another shape', async () => {
  await open({ result: [] })
  expect(screen.getByText('累计消费满100元，可获得奖励')).toBeTruthy()
  expect(screen.getByText('当日消费可累计')).toBeTruthy()
  expect(screen.getByText('支付奖励加载失败')).toBeTruthy()
})

test('the picture of a draw leads to its game, and that of a package has the button that claims it', async () => {
  const navigate = jest.spyOn(appRouter, 'navigateTo').mockResolvedValue(undefined as never)
  const draw = {
    id: 7,
    type: AwardType.Activity,
    activity: { id: 5, type: ActivityType.Wheeldraw },
    pictureUrl: 'https://mall.example/draw.png',
  }
  const coupons = {
    id: 8,
    type: AwardType.CouponPackage,
    pictureUrl: 'https://mall.example/package.png',
    couponStatus: Status.WaitForRecieveing,
  }
  await open([{ ...activity, steps: [{ totalMoneyMin: 100, awardItems: [draw, coupons] }] }])
  await act(async () => fireEvent.press(screen.getByText('立即领取')))
  expect(putPayAwardMemberEventMarketLogItems).toHaveBeenCalledWith({ ids: [8] })
  await act(async () => fireEvent.press(screen.getByLabelText('去抽奖')))
  expect(navigate).toHaveBeenLastCalledWith({
    url: expect.stringContaining('wheel-draw/pages/detail/index?id=5'),
  })
})
