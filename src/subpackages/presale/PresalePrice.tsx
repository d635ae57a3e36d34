import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'

export function PresalePrice({ value }: { value?: number | null }) {
  const look = useLook()
  const { secondary: color } = useThemeTones()
  return <Price amount={value} style={[look.price, { color }]} yuanStyle={look.integer} />
}

const useLook = createLook({ price: { fontSize: 24 }, integer: { fontSize: 36, fontWeight: 700 } })
