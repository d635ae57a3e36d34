import { CreditShopServiceStatusText } from '@/common/enums/creditShop'
import { toCamel } from '@/common/pure/texts'
import type { CreditShopServiceApplyRecord } from '@/services/points/creditShopOrder'

import { CreditOrderCard } from './CreditOrderCard'

export const MyCreditShopServiceApplyItem = ({ order }: { order: CreditShopServiceApplyRecord }) => (
  <CreditOrderCard order={order} statusLabel={CreditShopServiceStatusText[toCamel(order.serviceStatus)]} />
)
