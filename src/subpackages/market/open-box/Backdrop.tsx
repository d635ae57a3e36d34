import type { ReactNode } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'

/** White words stay readable where an activity has no poster, or a short one. */
export const GROUND = '#7d918a'

/** Fills the page, with the activity's poster at its top. */
export function Backdrop({ poster, children }: { poster?: string | null; children: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.page}>
      {!!poster && <ImagePlus src={poster} mode="widthFix" style={look.poster} />}
      {children}
    </View>
  )
}

const useLook = createLook({
  page: { flex: 1, overflow: 'hidden', backgroundColor: GROUND },
  poster: { position: 'absolute', top: 0, left: 0, width: 750 },
})
