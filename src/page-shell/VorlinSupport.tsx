import type { ReactNode } from 'react'
import { View } from 'react-native'

import { getNavBarHeight } from '@/common/pure/layout'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useWindow } from '@/platform/window'
import { getSupportPictureByTenant } from '@/store/tenant'

/** The footer of a page, which names the company that runs the mall's platform. */
export function VorlinSupport() {
  const look = useLook()
  return (
    <View role="contentinfo" style={look.footer}>
      <ImagePlus src={getSupportPictureByTenant()} mode="aspectFit" style={look.picture} />
    </View>
  )
}

/** Puts the footer after the content of a page, and at the foot of the screen when the content is short. */
export function VorlinSupportWrapper({ children }: { children?: ReactNode }) {
  const look = useLook()
  const { height } = useWindow()
  return (
    <View style={[look.wrapper, { minHeight: height - getNavBarHeight() }]}>
      <View>{children}</View>
      <VorlinSupport />
    </View>
  )
}

const useLook = createLook(
  {
    wrapper: { width: '100%', justifyContent: 'space-between' },
    footer: {
      width: '100%',
      height: 192,
      flexShrink: 0,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#f6f6f6',
    },
    picture: { width: 252, height: 144 },
  },
  { footer: { backgroundColor: 'transparent' } },
)
