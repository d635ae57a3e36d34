import { actionStyles } from '@/features/orders/actions/actionStyles'
import { OrderList, type OrderListProps } from '@/features/orders/list/OrderList'

/** The list of goods orders, or of stored-value card orders, as a tab. */
export const OrderManageMatterMain = (props: Omit<OrderListProps, 'actionStyle'>) => (
  <OrderList {...props} actionStyle={actionStyles.tab} />
)
