import type { Examples } from '../../scripts/pages/example'

const detail = (orderId: number) => `/subpackages/virtual-order-detail/index?orderId=${orderId}`

export const examples: Examples = [
  { address: '/subpackages/virtual-products/index', steps: [{ tap: '美食饮品' }] },
  { address: '/subpackages/virtual-products/index', steps: [{ tap: '休闲玩乐' }] },
  { address: '/subpackages/virtual-products/index', steps: [{ tap: '即将上新' }] },
  {
    address: '/subpackages/virtual-checkout/index?goodsId=1571101&type=SALE_COUPON',
    from: '/subpackages/product-detail/index?productId=1571&goodsId=1571101',
    steps: [{ tap: '立即抢购' }],
  },
  '/subpackages/my-virtual-orders/index',
  '/subpackages/my-virtual-orders/index?type=SALE_COUPON&status=REFUND',
  '/subpackages/my-virtual-orders/index?type=CREDIT_ESHOP',
  ...[5706, 5704, 5701, 5707, 5708, 5712, 5713].map(detail),
]
