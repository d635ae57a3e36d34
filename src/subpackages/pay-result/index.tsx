import { Image } from 'expo-image'

import { createLook } from '@/components/look'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { getImageUrlByGlobal } from '@/store/theme'

import { LuckyRedPackagePopup } from './LuckyRedPackagePopup'
import { PayResultGroupBuyingInfo } from './PayResultGroupBuyingInfo'
import { PayWithGifts } from './PayWithGifts'
import { Recommendations } from './recommendations/Recommendations'
import { ResultButtons } from './ResultButtons'
import { ResultCard } from './ResultCard'
import { usePayResult } from './usePayResult'

/** Where the payment of an order ends, well or badly. */
function PayResult() {
  const look = useLook()
  const result = usePayResult()
  const { paid, isPaid, groupBuyingInfo, payWithGifts, luckyRedPackage } = result
  return (
    <>
      <Image source={getImageUrlByGlobal('pay_bg.png')} style={look.header} />
      <ResultCard paid={paid} isPaid={isPaid}>
        {isPaid && groupBuyingInfo && <PayResultGroupBuyingInfo groupBuyingInfo={groupBuyingInfo} />}
        <ResultButtons {...result} />
      </ResultCard>
      <PayWithGifts items={payWithGifts} />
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
  withBasicTheme({ navigatorBar: {}, page: { enableBackgroundImage: true } })(PayResult),
)
