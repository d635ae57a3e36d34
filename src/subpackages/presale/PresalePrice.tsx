import { Text } from 'react-native'

import { splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import { createLook } from '@/components/look'
import { useThemeTones } from '@/features/goods/useThemeTones'

export function PresalePrice({ value }: { value?: number | null }) {
  const look = useLook()
  const { secondary } = useThemeTones()
  if (value == null) return null
  const [integer, fraction] = splitNumberIntoIntegerAndFloat(value)
  return (
    <Text style={[look.price, { color: secondary }]}>
      ￥<Text style={look.integer}>{integer}</Text>.{fraction}
    </Text>
  )
}

const useLook = createLook({ price: { fontSize: 24 }, integer: { fontSize: 36, fontWeight: 700 } })
