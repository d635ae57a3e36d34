import type { Examples } from '../../scripts/pages/example'

const cashier = '/subpackages/my-checkout/pages/cashier/index'
const transfer = '/subpackages/stored-value-card/pages/stored-value-card-corporate-assounts/index'
const from = '/subpackages/order-detail/index?orderId=5501'
const toPay = { tap: '去支付' }
const result = (query: string) => `/subpackages/pay-result/index?${query}`
const paymentReward = '/subpackages/market/payment-reward/index'
const chooseCoupon = [toPay, { tap: '余额券 请选择' }, { tap: '本单使用' }]

export const examples: Examples = [
  { address: cashier, from, steps: [toPay, { tap: '微信支付' }] },
  { address: cashier, from, steps: chooseCoupon },
  {
    address: cashier,
    from,
    steps: [...chooseCoupon, { tap: '确定' }, { tap: '微信支付' }, { tap: '确认支付' }],
  },
  { address: cashier, from, steps: [toPay, { tap: '储值卡使用规则' }] },
  { address: cashier, from, steps: [toPay, { tap: '储值卡 请输入' }, { tap: '8' }] },
  {
    address: cashier,
    from,
    steps: [
      toPay,
      { tap: '储值卡 请输入' },
      { tap: '8' },
      { tap: '确定' },
      { tap: '微信支付' },
      { tap: '确认支付' },
    ],
  },
  cashier,
  { address: transfer, from, steps: [toPay, { tap: '银行转账' }, { tap: '确认支付' }] },
  {
    address: `${transfer}?totalPayableAmount=100&recipientAccount=5719`,
    endsOn: '/subpackages/my-orders/index',
  },
  '/subpackages/my-checkout/pages/protocol-article/index?id=2022091&name=余额券支付服务协议',
  result('orderId=5002&productId=2291&goodsId=2291101'),
  result('orderId=5503'),
  { address: result('orderType=MALL_ACTIVITY'), endsOn: '/subpackages/mall-activity/pages/my-order/index' },
  {
    address: result('orderId=5505&orderType=GROUP_BUYING'),
    steps: [{ tap: '继续支付' }, { tap: '微信支付' }],
  },
  {
    address: paymentReward,
    from: '/subpackages/store-selection/index?subSiteId=2',
    steps: ['滨江澜枫天地', '我的', '电子小票', '查看活动'].map((tap) => ({ tap })),
  },
  paymentReward,
]
