import type { Examples } from '../../scripts/pages/example'

const home = '/subpackages/parking-fee/index'
const page = (name: string, query = '') => `/subpackages/parking-fee/pages/${name}/index${query}`
const checkout = (plate: string) => page('parking-fee-checkout', `?carNumber=${encodeURIComponent(plate)}`)
const tapping = (address: string, ...texts: string[]) => ({ address, steps: texts.map((tap) => ({ tap })) })

export const examples: Examples = [
  home,
  tapping(home, '车牌第1位 浙'),
  { address: home, visitor: true },
  page('simplicity-home'),
  checkout('浙A99999'),
  checkout('浙A00000'),
  tapping(checkout('浙A12345'), '-2小时'),
  tapping(checkout('浙A12345'), '积分抵扣规则'),
  tapping(page('parking-fee-pay-result', '?orderId=5801'), '查看全部信息'),
  { ...tapping(page('parking-fee-pay-result', '?orderId=5801'), '立即支付'), from: checkout('浙AD88888') },
  page('parking-fee-records'),
  page('my-cars'),
  page('cars-addition'),
  page('cars-addition', '?plateType=special&plateCode=WJ0112345'),
  { ...tapping(page('parking-explain'), '停车说明'), from: page('simplicity-home') },
  tapping(page('find-cars'), '浙A12345'),
  tapping(page('parking-invoice'), '本页全选'),
  tapping(page('parking-invoice'), '已开票据'),
]
