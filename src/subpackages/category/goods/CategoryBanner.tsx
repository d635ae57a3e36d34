import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'

export function CategoryBanner({ src }: { src?: string | null }) {
  const look = useLook()
  return src ? <ImagePlus key={src} src={src} mode="widthFix" style={look.banner} /> : null
}

const useLook = createLook(
  { banner: { width: 534, height: 180, marginTop: 12, marginHorizontal: 24, borderRadius: 16 } },
  { banner: { marginTop: 24 } },
)
