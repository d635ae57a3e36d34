import { memberIds } from '../../member/memberIds'
import type { PaymentMode } from './paymentReceipts'

interface Certification {
  name: string
  identificationNumber: string
  idCardType: string
}

/** Who members are by law, by their id. */
export const certifications = new Map<number, Certification>([
  [memberIds.guBei, { name: '顾北', identificationNumber: '3301**********0016', idCardType: 'IDENTITY' }],
  [memberIds.long, { name: '陶桃', identificationNumber: 'E12****78', idCardType: 'PASSPORT' }],
])

/** A member agrees to the protocol once, by real name, before first paying in this way. */
export const protocolMode: PaymentMode = 'BALANCE_COUPON_PAY'

export const authorizedMembers = new Set<number>()

export const protocol = {
  id: 2022091,
  name: '余额券支付服务协议',
  content: [
    '<h3>一、服务内容</h3><p>开通后，您可以在收银台使用本人账户中的余额券支付订单的部分或全部金额。</p>',
    '<h3>二、身份验证</h3><p>为保障资金安全，开通时需核验您的实名信息；每次支付前，我们会向您的手机发送短信验证码。请勿将验证码告知他人。</p>',
    '<h3>三、退款</h3><p>订单取消或退款时，已使用的金额将退回原余额券，有效期不变。</p>',
  ].join(''),
}
