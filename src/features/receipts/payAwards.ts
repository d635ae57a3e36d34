import { PayAwardEventMarketStatus, PayAwardEventMarketType } from '@/common/enums/payAward'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import { getPayAwardEventMarket, type PayAwardEventMarket } from '@/services/payment/payAward'

const status = PayAwardEventMarketStatus.Started

/** The first of the activities that reward a payment in this mall now. Visitors are told of none. */
export const useRunningPayAward = () =>
  useLoad(useIsLoggedIn() && (async () => (await getPayAwardEventMarket({ status })).data?.[0])).data

export const goPayAwardDetail = ({ type }: PayAwardEventMarket) =>
  navigateToNamed(OperatorType.Navigate, {
    target:
      type === PayAwardEventMarketType.PayAward
        ? 'marketing.paymentRewardActivity'
        : 'marketing.paymentReward',
  })
