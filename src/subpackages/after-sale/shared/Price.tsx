import { Text } from 'react-native'

import { formatWeightPrice, splitNumberIntoIntegerAndFloat } from '@/common/pure/prices'
import { createLook } from '@/components/look'
import type { RefundFigure } from '@/services/after-sale/afterSaleRecords'

interface Props {
  yuan?: RefundFigure
  sign?: string
  /** Follows the price: "/kg". */
  unit?: string
  /** Shows a third decimal where there is one. */
  isExact?: boolean
  color?: string
}

/** A price whose yuan stand out. */
export function Price({ yuan, sign = '￥', unit, isExact, color = '#000' }: Props) {
  const look = useLook()
  const [integer, fraction] = (isExact ? formatWeightPrice : splitNumberIntoIntegerAndFloat)(yuan ?? 0)
  return (
    <Text style={[look.small, { color }]}>
      {sign}
      <Text style={look.large}>{integer}</Text>.{fraction}
      {unit}
    </Text>
  )
}

/** Yuan, points or both; nothing of what is 0. */
export function MixedPrice({ yuan, points }: { yuan?: RefundFigure; points?: RefundFigure }) {
  const look = useLook()
  const hasYuan = !!Number(yuan)
  return (
    <Text style={look.small}>
      {hasYuan && <Price yuan={yuan} />}
      {!!Number(points) && (
        <>
          {hasYuan && '+'}
          <Text style={look.large}>{points}</Text>积分
        </>
      )}
    </Text>
  )
}

const useLook = createLook({
  small: { fontSize: 24, fontWeight: 500, color: '#000' },
  large: { fontSize: 36 },
})
