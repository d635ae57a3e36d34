import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { LoadFailure } from '@/components/states/LoadFailure'
import { PartFailure } from '@/components/states/PartFailure'
import type { PayResultQuery, PayResultStatus } from '@/features/payment/navigateParams'
import { Disabled } from '@/page-shell/disabled'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { useRedirect } from '@/page-shell/useRedirect'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getImageUrlByGlobal } from '@/store/theme'

import { LuckyRedPackagePopup } from './LuckyRedPackagePopup'
import { readPaidOrder, ticketOrders } from './paidOrder'
import { PayResultGroupBuyingInfo } from './PayResultGroupBuyingInfo'
import { PayWithGifts } from './PayWithGifts'
import { Recommendations } from './recommendations/Recommendations'
import { ResultButtons } from './ResultButtons'
import { ResultCard } from './ResultCard'
import { usePayResult } from './usePayResult'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/pay-result/index': PayResultQuery & { status: PayResultStatus }
  }
}

/** Where the payment of an order ends, well or badly. Opened by its address alone, it shows how the order stands. */
function PayResult() {
  const { record } = usePageInstance()
  const { isMallActivity } = readPaidOrder(usePageQuery<'/subpackages/pay-result/index'>())
  return isMallActivity && !record ? <TicketOrders /> : <Result />
}

/** Orders of tickets are not loaded here. */
function TicketOrders() {
  useRedirect(ticketOrders)
  return null
}

function Result() {
  const look = useLook()
  const result = usePayResult()
  const { paid, state, isPaid, load, groupBuyingInfo, payWithGifts, luckyRedPackage } = result
  const isLoggedIn = useLoginNeeded({ isNeeded: !state })
  useLoadingIndicator(!state && load.loading)
  if (!state) return isLoggedIn && !load.loading && <LoadFailure error={load.error} onRetry={load.reload} />
  return (
    <>
      <Image source={getImageUrlByGlobal('pay_bg.png')} style={look.header} />
      <ResultCard state={state} amount={result.amount} orderNumber={paid.orderNumber}>
        {isPaid && groupBuyingInfo && <PayResultGroupBuyingInfo groupBuyingInfo={groupBuyingInfo} />}
        <ResultButtons {...result} />
      </ResultCard>
      {payWithGifts.failed && <PartFailure text="支付奖励加载失败" onRetry={payWithGifts.reload} />}
      <PayWithGifts items={payWithGifts.data ?? []} />
      <Recommendations />
      {luckyRedPackage?.luckyRedPackagePageShowVo && (
        <LuckyRedPackagePopup redPackage={luckyRedPackage} orderNumber={paid.orderNumber} />
      )}
    </>
  )
}

const useLook = createLook(
  { header: { position: 'absolute', top: 0, width: 750, height: 300 } },
  { header: { display: 'none' } },
)

export default withBasicPage([Disabled.Share])(
  withBasicTheme({ page: { enableBackgroundImage: true } })(PayResult),
)
