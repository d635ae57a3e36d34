import { Text } from 'react-native'

import { createLook } from '@/components/look'

import type { PricePieces } from './ticketPrices'

interface Props {
  pieces: PricePieces
  color?: string
  large?: boolean
}

export function TicketPrice({ pieces, color = '#000', large = false }: Props) {
  const look = useLook()
  return (
    <Text style={[look.unit, { color }]}>
      {/* An amount, its unit, "+", and so on. */}
      {pieces.map((piece, index) => (
        <Text key={index} style={index % 3 === 0 && (large ? look.large : look.number)}>
          {piece}
        </Text>
      ))}
    </Text>
  )
}

const useLook = createLook({
  unit: { flexShrink: 1, fontSize: 24 },
  number: { fontSize: 30, fontWeight: 500 },
  large: { fontSize: 40, fontWeight: 500 },
})
