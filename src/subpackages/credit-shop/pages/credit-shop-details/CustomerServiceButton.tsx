import { Pressable } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { describePointsPrice } from '@/features/points/describePointsPrice'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { CreditProductDetail } from '@/services/points/creditShop'
import { getImageUrlByGlobal } from '@/store/theme'

/** Floats over the page. Customer service is told which offer the member has come from. */
export function CustomerServiceButton({ offer }: { offer: CreditProductDetail }) {
  const look = useLook()
  const { path } = usePageInstance()
  const query = usePageQuery()

  function customerServiceClick() {
    const { name, picUrl, basisPoint, basisSalesPrice } = offer.creditProduct
    const goodsInfo = {
      name,
      picUrl: picUrl ?? '',
      salesPrice: describePointsPrice(basisPoint, basisSalesPrice),
    }
    appRouter.navigateTo({
      url: pageUrl('/subpackages/message-center/pages/client-web-view/index', {
        detailsPagePath: path,
        detailsPageParams: JSON.stringify(query),
        goodsInfo: JSON.stringify(goodsInfo),
      }),
    })
  }

  return (
    <Pressable role="button" aria-label="在线客服" style={look.button} onPress={customerServiceClick}>
      <ImagePlus src={getImageUrlByGlobal('contact.png')} style={look.picture} />
    </Pressable>
  )
}

const useLook = createLook({
  button: {
    position: 'absolute',
    right: 32,
    bottom: 200,
    padding: 19,
    borderRadius: 45,
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
  picture: { width: 52, height: 52 },
})
