import { box, disc, flat, picture, thing, tone, words } from './drawing'

const green = '#007046'

const steps = [
  ['📝', '提交申请', '填写资料，审核通过即可加入'],
  ['🎁', '分享好物', '把喜欢的商品发给好友'],
  ['💰', '赚取佣金', '好友确认收货，佣金随时可提'],
] as const

/** The poster that invites members to become distributors. */
export const recruitment = ({ rate }: { rate: string }) =>
  picture(
    750,
    1300,
    box(0, 0, 750, 1300, { from: '#cfe6da', to: tone.white, angle: 90 }),
    words('成为澜枫分销员', 375, 140, 64, { color: green, weight: 700, align: 'middle', spacing: 4 }),
    words(`分享好物 每单赚 ${rate} 佣金`, 375, 210, 32, { color: '#3f6b58', align: 'middle', spacing: 2 }),
    disc(375, 450, 190, tone.white, 0.55),
    thing('🛍️', 255, 320, 240),
    thing('🪙', 140, 460, 110, -12),
    thing('🧧', 500, 440, 130, 12),
    ...steps.flatMap(([emoji, title, line], index) => {
      const top = 700 + index * 180
      return [
        box(48, top, 654, 156, tone.white, 24),
        flat(emoji, 80, top + 34, 88),
        words(title, 200, top + 68, 34, { weight: 600 }),
        words(line, 200, top + 116, 26, { color: tone.grey }),
      ]
    }),
  )

/** A heading and its lines. */
export const agreementClauses = [
  ['一、合作内容', '分销员通过本应用分享商场的商品，', '顾客经分享完成购买后，分销员获得佣金。'],
  ['二、佣金结算', '佣金按顾客的实付金额计算，确认收货后结算。', '订单取消或退款的，不计佣金。'],
  ['三、佣金提现', '结算满七天的佣金可以提现。', '分销员应保证收款账户真实有效。'],
  ['四、推广规范', '分销员应如实介绍商品，', '不得虚假宣传，不得虚构交易。'],
  ['五、协议终止', '双方均可随时终止合作，', '已结算的佣金不受影响。'],
] as const

export const distributorAgreement = ({ title }: { title: string }) =>
  picture(
    750,
    1700,
    box(0, 0, 750, 1700, tone.white),
    words(title, 375, 120, 44, { weight: 700, align: 'middle', spacing: 2 }),
    ...agreementClauses.flatMap(([heading, ...lines], index) => [
      words(heading, 56, 260 + index * 260, 32, { color: green, weight: 600 }),
      ...lines.map((line, row) => words(line, 56, 326 + index * 260 + row * 52, 28)),
    ]),
    words('澜枫广场', 694, 1600, 28, { color: tone.grey, align: 'end' }),
  )
