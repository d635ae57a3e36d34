import type { Examples } from '../../scripts/pages/example'

const page = '/subpackages/merchant/index'
const pageOf = (merchantId: number) => `${page}?merchantId=${merchantId}&subsiteId=1`
const guide = '/subpackages/merchant-guide/index'
const search = '/subpackages/merchant-guide/pages/search/index'

export const examples: Examples = [
  { address: guide, steps: [{ tap: 'L1' }] },
  `${guide}?template=TEMPLATE2`,
  `${guide}?template=TEMPLATE3`,
  { address: `${guide}?template=TEMPLATE3`, steps: [{ tap: '筛选' }, { tap: '到店自提' }] },
  '/subpackages/merchant-guide/pages/brand/index',
  '/subpackages/merchant-guide/pages/quick-points/index',
  { address: search, steps: [{ tap: '咖啡' }] },
  { address: `${search}?isQuickPointMerchants=1`, steps: [{ tap: '咖啡' }] },
  { address: `${search}?isThreeGuide=1`, steps: [{ type: '咖啡', into: '搜索专柜' }] },
  '/subpackages/facility-guide/index',
  { address: '/subpackages/goods-collections/index', steps: [{ tap: '编辑' }] },
  '/subpackages/merchant-collections/index',
  pageOf(101),
  { address: pageOf(101), steps: [{ tap: '加入店铺' }] },
  { address: pageOf(102), steps: [{ tap: '加微信' }] },
  // Without a picture; closed; with long texts; with hardly anything; without a page.
  pageOf(103),
  pageOf(127),
  pageOf(128),
  pageOf(129),
  pageOf(124),
  `${page}?code=M107`,
  {
    address: '/subpackages/merchant/pages/instruction/index?privacyAgreement=协议&agreementDescription=条款',
    from: pageOf(101),
    steps: [{ tap: '加入店铺' }, { tap: '《店铺会员协议》' }],
  },
]
