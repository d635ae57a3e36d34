import { manners } from '@/features/orders/actions/manners'
import { OrderList, type OrderListProps } from '@/features/orders/list/OrderList'

/** The list of goods orders, or of stored-value card orders, as a tab. */
export const OrderManageMatterMain = (props: Omit<OrderListProps, 'manner'>) => (
  <OrderList {...props} manner={manners.tab} />
)
