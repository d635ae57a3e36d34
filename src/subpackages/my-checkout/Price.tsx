import { Text } from 'react-native'

import { splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

interface Props {
  amount: number | string
  /** With them, the amount is what is due on top. */
  points?: number
  sign?: string
  isTotal?: boolean
}

/** An amount whose whole part stands out: "￥19.90", "200积分", "200积分+5.00元". */
export function Price({ amount, points, sign = '￥', isTotal }: Props) {
  const look = useLook()
  const { secondary: color } = useThemeTones()
  const [integer, fraction] = splitNumberIntoIntegerAndFloat(amount)
  const large = (text: number | string) => <Text style={isTotal ? look.total : look.large}>{text}</Text>
  return (
    <Text style={[look.small, { color }]}>
      {points === undefined ? (
        <>
          {sign}
          {large(integer)}.{fraction}
        </>
      ) : (
        <>
          {large(points)}积分
          {Number(amount) !== 0 && (
            <>
              +{large(integer)}.{fraction}元
            </>
          )}
        </>
      )}
    </Text>
  )
}

const useLook = createLook({
  small: { fontSize: 24, fontWeight: 500 },
  large: { fontSize: 34 },
  total: { fontSize: 52 },
})
