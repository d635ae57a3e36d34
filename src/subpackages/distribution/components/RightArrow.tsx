import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

export function RightArrow() {
  const look = useLook()
  return <ImagePlus src={getImageUrlByGlobal('icon-right.png')} mode="aspectFit" style={look.arrow} />
}

const useLook = createLook({ arrow: { width: 28, height: 28, marginLeft: 8 } })
