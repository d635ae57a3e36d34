import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

import { useRowLook } from './rowLook'

/** Ends a row that opens something. */
export function Arrow({ isSmall }: { isSmall?: boolean }) {
  const rows = useRowLook()
  const picture = isSmall ? 'icon%EF%BC%8Fright%EF%BC%8Fsmall%402x.png' : 'content/icon_right.png'
  return <Image source={getImageUrlByGlobal(picture)} contentFit="contain" style={rows.arrow} />
}
