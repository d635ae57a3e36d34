import { memberOf } from '../member/members'
import type { Domain } from '../wire'

const memberPassword = { group_type: 'MEMBER_PASSWORD', group_name: '会员账户' }

const passwordModifiable = [
  { payment_mode: 'GOLD', name: '枫叶币', ...memberPassword },
  { payment_mode: 'BALANCE_COUPON_PAY', name: '余额券', ...memberPassword },
  { payment_mode: 'BALANCE_CARD', name: '储值卡' },
]

export const payment: Domain = (mall) => {
  mall.get('/NUBRA-PAYMENT/front/payment_modes/password_modifiable', (context) => {
    memberOf(context)
    return context.json(passwordModifiable)
  })
}
