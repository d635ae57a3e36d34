import { Pressable } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  goods: { name?: string | null; picUrl?: string | null }
  /** As the member reads it, in yuan or in points. */
  price: string
  onOpened?: () => void
}

/** Floats over the page. Customer service is told which page and which goods the member has come from. */
export function CustomerServiceButton({ goods: { name, picUrl }, price, onOpened }: Props) {
  const look = useLook()
  const { path } = usePageInstance()
  const query = usePageQuery()

  function consult() {
    const url = pageUrl('/subpackages/message-center/pages/client-web-view/index', {
      detailsPagePath: path,
      detailsPageParams: JSON.stringify(query),
      goodsInfo: JSON.stringify({ name, picUrl: picUrl ?? '', salesPrice: price }),
    })
    appRouter.navigateTo({ url })
    onOpened?.()
  }

  return (
    <Pressable role="button" aria-label="在线客服" style={look.button} onPress={consult}>
      <ImagePlus src={getImageUrlByGlobal('contact.png')} style={look.picture} />
    </Pressable>
  )
}

const useLook = createLook({
  button: {
    position: 'absolute',
    right: 32,
    bottom: 240,
    padding: 19,
    borderRadius: 45,
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
  picture: { width: 52, height: 52 },
})
