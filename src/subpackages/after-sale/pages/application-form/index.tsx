import { AfterSaleOrderType } from '@/common/enums/afterSale'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

import { afterSalePage, whiteBar } from '../../shared/afterSalePage'
import { CouponForm } from './CouponForm'
import { GoodsForm } from './GoodsForm'
import { TicketForm } from './TicketForm'

function ApplicationForm() {
  const { orderId, orderType } = usePageQuery()
  if (!orderId) return null
  if (orderType === AfterSaleOrderType.Virtual) return <CouponForm orderId={orderId} />
  if (orderType === AfterSaleOrderType.MallActivity) return <TicketForm recordId={orderId} />
  return <GoodsForm orderId={orderId} />
}

export default afterSalePage(ApplicationForm, { ...whiteBar, title: '申请售后' })
