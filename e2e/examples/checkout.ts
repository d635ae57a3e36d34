import type { Examples } from '../../scripts/pages/example'

export const examples: Examples = [
  '/pages/my-carts/index',
  { address: '/pages/my-carts/index', steps: [{ tap: '优惠:￥50.00' }] },
  { address: '/pages/my-carts/index', visitor: true },
  '/subpackages/my-carts-in-sub/index',
  {
    address: '/subpackages/gift-selection/index',
    from: '/pages/my-carts/index',
    steps: [{ tap: '选择赠品' }],
  },
  '/subpackages/my-checkout/index',
  { address: '/subpackages/my-checkout/index', steps: [{ tap: '选择优惠券' }] },
  { address: '/subpackages/my-checkout/index', steps: [{ tap: '配送方式' }, { tap: '自提' }] },
  { address: '/subpackages/my-checkout/index', steps: [{ tap: '建议备注前先与商家沟通确认' }] },
  '/subpackages/my-address-book/index',
  '/subpackages/my-address-book/pages/editor/index?id=1',
  {
    address: '/subpackages/my-address-book/pages/editor/index',
    steps: [{ tap: '省、市、区/县、街道/乡镇' }],
  },
]
