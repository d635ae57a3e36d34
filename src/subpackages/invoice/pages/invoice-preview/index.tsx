import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { posterRefusal, savePictureToAlbum } from '@/components/poster/savePictureToAlbum'
import { Swiper } from '@/components/swiper/Swiper'
import { usePictureFilter } from '@/links/webPage'
import { downloadFile } from '@/platform/media/files'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { captureException } from '@/services/errorReporter'
import { getImageUrlByGlobal } from '@/store/theme'

import { NoInvoices } from '../../InvoiceCenterEmptyView'
import { withInvoicePage } from '../../withInvoicePage'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/invoice/pages/invoice-preview/index': { urls: string[] }
  }
}

/** The pictures of an issued invoice, one at a time. */
function InvoicePreview() {
  const look = useLook()
  const allow = usePictureFilter()
  const named = usePageQuery<'/subpackages/invoice/pages/invoice-preview/index'>().urls
  const urls = named?.split(',').filter(allow) ?? []
  const [current, setCurrent] = useState(0)
  const save = useAction(async (url: string) => {
    const path = await downloadFile(url)
    return () => void savePictureToAlbum(async () => path, posterRefusal)
  }, captureException)

  const shownUrl = urls[current]
  if (!shownUrl) return <NoInvoices text={named && '图片无法显示，请从原来的页面重新打开'} />
  return (
    <View style={look.page}>
      <Swiper current={current} style={look.swiper} onChange={({ detail }) => setCurrent(detail.current)}>
        {urls.map((url, index) => (
          <ImagePlus
            key={index}
            src={url}
            alt={`发票第${index + 1}张`}
            resizeMode="contain"
            style={look.picture}
          />
        ))}
      </Swiper>
      <View style={look.counter}>
        <Text style={look.count}>
          {current + 1}/{urls.length}
        </Text>
      </View>
      <Pressable role="button" aria-label="保存到相册" style={look.save} onPress={() => save.run(shownUrl)}>
        <ImagePlus src={getImageUrlByGlobal('icon_invoice_download.png')} style={look.icon} />
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  page: { flex: 1 },
  swiper: { height: 640, marginTop: 160 },
  picture: { width: 702, height: 460, backgroundColor: '#fff', boxShadow: '0 2px 12px rgba(0, 0, 0, 0.1)' },
  counter: {
    position: 'absolute',
    bottom: '30%',
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingVertical: 4,
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  count: { fontSize: 24, color: '#fff' },
  save: {
    position: 'absolute',
    right: 48,
    bottom: 96,
    padding: 24,
    borderRadius: 48,
    backgroundColor: '#fff',
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.1)',
  },
  icon: { width: 48, height: 48 },
})

export default withInvoicePage(InvoicePreview)
