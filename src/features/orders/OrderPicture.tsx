import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'

/** The square picture of ordered goods. */
export function OrderPicture({ src }: { src?: string | null }) {
  const look = useLook()
  return <Cover src={src} placeholder="default-product-img.png" style={look.picture} />
}

const useLook = createLook(
  { picture: { width: 160, height: 160, flexShrink: 0, borderRadius: 12, backgroundColor: '#f6f6f6' } },
  { picture: { borderRadius: 8 } },
)
