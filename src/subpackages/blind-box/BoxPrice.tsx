import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'

export function BoxPrice({ price }: { price?: number | null }) {
  const look = useLook()
  return <Price isShort amount={price} style={look.price} yuanStyle={look.yuan} />
}

const useLook = createLook({
  price: { fontSize: 24, fontWeight: 500, color: '#e8452c' },
  yuan: { fontSize: 36 },
})
