import { Empty } from '@/components/states/Empty'
import { getImageUrlByGlobal } from '@/store/theme'

export const NoOrders = () => (
  <Empty picture={getImageUrlByGlobal('credit-eshop-orders-empty.png')} label="暂无订单" />
)
