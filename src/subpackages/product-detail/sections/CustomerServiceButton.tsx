import { Image } from 'expo-image'
import { Pressable } from 'react-native'

import { createLook } from '@/components/look'
import { PRODUCT_PAGE } from '@/features/goods/shareProduct'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getImageUrlByGlobal } from '@/store/theme'

import { trackProduct } from '../tracking'
import type { Shown } from '../useProduct'

/** Floats over the page. Customer service is told which goods the member has come from. */
export function CustomerServiceButton({ shown }: { shown: Shown }) {
  const look = useLook()
  const query = usePageQuery()

  function consult() {
    const { name, picUrl, salesPrice } = shown.goods
    const url = pageUrl('/subpackages/message-center/pages/client-web-view/index', {
      detailsPagePath: PRODUCT_PAGE,
      detailsPageParams: JSON.stringify(query),
      goodsInfo: JSON.stringify({
        name,
        picUrl: picUrl ?? '',
        salesPrice: salesPrice ? `¥${salesPrice}` : '',
      }),
    })
    appRouter.navigateTo({ url })
    trackProduct(shown, '在线客服')
  }

  return (
    <Pressable role="button" aria-label="在线客服" style={look.button} onPress={consult}>
      <Image source={getImageUrlByGlobal('contact.png')} style={look.picture} />
    </Pressable>
  )
}

const useLook = createLook({
  button: {
    position: 'absolute',
    right: 32,
    bottom: 240,
    width: 90,
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 45,
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
  picture: { width: 52, height: 52 },
})
