import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

/** Ends a line that leads on. */
export function RowArrow({ picture = 'icon_search_arrow_right.png' }: { picture?: string }) {
  const look = useLook()
  return <Image source={getImageUrlByGlobal(picture)} accessibilityLabel="" style={look.arrow} />
}

const useLook = createLook({ arrow: { width: 28, height: 28, flexShrink: 0 } })
