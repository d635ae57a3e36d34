import { Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'

interface Props {
  amount?: number | string | null
  /** With them, the amount is what is due on top. */
  points?: number
  sign?: string
  isTotal?: boolean
}

/** An amount whose whole part stands out: "￥19.90", "200积分", "200积分+5.00元". */
export function CheckoutPrice({ amount, points, sign, isTotal }: Props) {
  const look = useLook()
  const { secondary: color } = useThemeTones()
  const large = isTotal ? look.total : look.large
  if (points === undefined)
    return <Price amount={amount} sign={sign} style={[look.small, { color }]} yuanStyle={large} />
  return (
    <Text style={[look.small, { color }]}>
      <Text style={large}>{points}</Text>积分
      {Number(amount) !== 0 && (
        <Price amount={amount} sign="+" yuanStyle={large}>
          元
        </Price>
      )}
    </Text>
  )
}

const useLook = createLook({
  small: { fontSize: 24, fontWeight: 500 },
  large: { fontSize: 34 },
  total: { fontSize: 52 },
})
