import { Text } from 'react-native'

import { splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import { createLook } from '@/components/look'

export function BoxPrice({ price }: { price?: number | null }) {
  const look = useLook()
  const [integer, fraction] = splitNumberIntoIntegerAndFloat(price ?? 0)
  return (
    <Text style={look.price}>
      ￥<Text style={look.integer}>{integer}</Text>
      {fraction !== '00' && `.${fraction}`}
    </Text>
  )
}

const useLook = createLook({
  price: { fontSize: 24, fontWeight: 500, color: '#e8452c' },
  integer: { fontSize: 36 },
})
