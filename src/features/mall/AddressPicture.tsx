import { Text } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { usePictureFilter } from '@/links/webPage'

/** A picture that stands in the page's address, as wide as the page. */
export function AddressPicture({ src, alt }: { src?: string; alt: string }) {
  const look = useLook()
  const allow = usePictureFilter()
  if (!src) return null
  if (!allow(src)) return <Text style={look.note}>图片无法显示，请从原来的页面重新打开</Text>
  return <ImagePlus src={src} alt={alt} mode="widthFix" style={look.picture} />
}

const useLook = createLook({
  picture: { width: 750 },
  note: { paddingTop: 240, paddingHorizontal: 64, fontSize: 28, color: '#666', textAlign: 'center' },
})
