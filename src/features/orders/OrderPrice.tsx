import { Text } from 'react-native'

import { createLook } from '@/components/look'

interface Props {
  parts: [integer: string, fraction?: string]
  /** Follows the price: "/kg". */
  unit?: string
  color?: string
}

/** A price whose yuan stand out. */
export function OrderPrice({ parts: [integer, fraction], unit, color = '#000' }: Props) {
  const look = useLook()
  return (
    <Text style={[look.price, { color }]}>
      ¥<Text style={look.integer}>{integer}</Text>
      {fraction ? `.${fraction}` : ''}
      {unit}
    </Text>
  )
}

const useLook = createLook({ price: { fontSize: 24, fontWeight: 500 }, integer: { fontSize: 34 } })
