import { Text } from 'react-native'

import { createLook } from '@/components/look'
import { OrderPrice } from '@/features/orders/OrderPrice'
import type { RefundFigure } from '@/services/after-sale/afterSaleRecords'

import { counts } from '../../shared/amounts'

/** Yuan, points or both; nothing of what is 0. */
export function MixedPrice({ yuan, points }: { yuan?: RefundFigure; points?: RefundFigure }) {
  const look = useLook()
  return (
    <Text style={look.small}>
      {counts(yuan) && <OrderPrice sign="￥" amount={yuan} />}
      {counts(points) && (
        <>
          {counts(yuan) && '+'}
          <Text style={look.large}>{points}</Text>积分
        </>
      )}
    </Text>
  )
}

const useLook = createLook({
  small: { fontSize: 24, fontWeight: 500, color: '#000' },
  large: { fontSize: 34 },
})
