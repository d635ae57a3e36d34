import { Text } from 'react-native'

import { formatPointAmount } from '@/common/pure/prices'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'

interface Props {
  point?: number | null
  cash?: number | string | null
  isLarge?: boolean
}

/** "1200积分+12.50元", with its figures larger than its units. */
export function PointsPrice({ point, cash, isLarge }: Props) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const figure = isLarge ? look.large : look.figure
  return (
    <Text style={[look.unit, { color: secondary }]}>
      <Text style={figure}>{formatPointAmount(point)}</Text>积分
      {!!Number(cash) && (
        <>
          +<Price amount={cash} sign="" isShort style={figure} />元
        </>
      )}
    </Text>
  )
}

const useLook = createLook({
  unit: { fontSize: 24, fontWeight: 600 },
  figure: { fontSize: 40 },
  large: { fontSize: 52 },
})
