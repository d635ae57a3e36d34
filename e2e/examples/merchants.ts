import type { Examples } from '../../scripts/pages/example'

const page = '/subpackages/merchant/index'
const pageOf = (merchantId: number) => `${page}?merchantId=${merchantId}&subsiteId=1`

export const examples: Examples = [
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
