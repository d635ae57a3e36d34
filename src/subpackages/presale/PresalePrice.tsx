import { Text } from 'react-native'

import { splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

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
