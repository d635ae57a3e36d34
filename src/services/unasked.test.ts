import { AxiosError, type AxiosResponse } from 'axios'

import { getCurrentInstance, navigateTo } from '@/platform/navigation/router'
import { showToast } from '@/platform/overlays/toast'

import { postFontInVitationShareCode } from './campaigns/invitation'
import { getLotteryCodeActivitiesNormalConditions } from './games/lottery'
import { postLuckyRedPackageShareRecords } from './games/luckyRedPackage'
import { getProductsRecommendations } from './goods/product'
import { getPopUpAds } from './mall/popUpAd'
import { getThemeStyle } from './mall/setting'
import { getPictureCaptchaRule } from './member/captcha'
import { getImproveInformationRewardEligibility } from './member/memberAccount'
import { getRegisterEvent, getRegisterReward } from './member/memberGift'
import { getPayAwardMarketByOrderId } from './payment/payment'
import { getFrontPromotionOrderReceive } from './promotions/promotion'
import { getInitRequestOptions, initRequest } from './request/initRequest'

jest.mock('@/platform/navigation/router')
jest.mock('@/platform/overlays/toast')
jest.mock('./errorReporter')

jest
  .mocked(getCurrentInstance)
  .mockReturnValue({ router: { path: '/pages/home/index', key: 'home' } } as never)

let response: Partial<AxiosResponse> | undefined

initRequest({
  ...getInitRequestOptions(),
  logoutMember: jest.fn(),
  adapter: async (config) => {
    throw new AxiosError('Network Error', undefined, config, undefined, response as AxiosResponse)
  },
})

beforeEach(() => jest.clearAllMocks())

test.each([
  ['the rule for captchas', getPictureCaptchaRule],
  ['the theme', getThemeStyle],
  ['whether a level is barred from a game', () => getLotteryCodeActivitiesNormalConditions(1)],
  ['an advert', () => getPopUpAds(false)],
  ['the invitation to register', getRegisterEvent],
  ['the invitation to complete the profile', getImproveInformationRewardEligibility],
  ['what a registration earns', () => getRegisterReward({ subsiteId: '1' })],
  ['what a payment earns', () => getPayAwardMarketByOrderId('1', 'NORMAL_ORDER')],
  ['what a receipt earns', () => getFrontPromotionOrderReceive({ orderId: 1 })],
  ['what else may please', () => getProductsRecommendations({ id: 1, goodsId: 2 })],
  ["the member's code for friends", () => postFontInVitationShareCode(1)],
  ['the record of a share', () => postLuckyRedPackageShareRecords({ id: 1, orderNo: '1' })],
])('%s, for which nobody has asked, fails without a word', async (_, ask) => {
  for (response of [undefined, { status: 500, data: {} }])
    await expect(ask()).rejects.toBeInstanceOf(AxiosError)
  expect(navigateTo).not.toHaveBeenCalled()
  expect(showToast).not.toHaveBeenCalled()
})
