/*
 * Draws the small square icon that goes with a service text, either from a given picture or from a
 * default one.
 */
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

/** Without a picture of its own, a tick in the theme's colour. */
export function ServiceIcon({ picture }: { picture?: string }) {
  const look = useLook()
  // Needed for the default icon only: a given picture gets no tint and so keeps its own colours.
  const { primary } = useThemeTones()
  return (
    <Image
      source={getImageUrlByGlobal(picture ?? 'theme/check_circle_outline.png')}
      tintColor={picture ? undefined : primary}
      accessibilityLabel=""
      style={look.icon}
    />
  )
}

const useLook = createLook({ icon: { width: 30, height: 30 } })
