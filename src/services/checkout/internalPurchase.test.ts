import { OrderTypeEnum } from '@/common/enums/order'

import { backEndAnswers } from '../testing/backEnd'
import { postInternalPurchaseOrder, putInternalPurchaseCheckout } from './internalPurchase'
import { transformInternalPurchaseCart } from './internalPurchaseCart'

const item = {
  id: 1,
  quantity: 2,
  dealAmount: 30,
  goods: { id: 51, productId: 5, styleId: 6, subSiteId: 12 },
}

const cartAnswer = (cartId: string) =>
  ({
    status: 200,
    data: {
      cartId,
      cartName: '澜枫广场',
      selectTotalQuantity: 2,
      basketMap: {
        '7': {
          id: 7,
          merchantName: '优选',
          merchantType: 'SELF',
          basketItems: {
            '1': { ...item, select: true, status: 1, discount: 0.8, memberCardLevel: { levelName: '金卡' } },
            '2': { ...item, id: 2, select: false, status: 0 },
          },
          promotions: { '3': { id: 3 } },
          shortRewards: {},
        },
      },
    },
  }) as never

test('a cart of internal purchase becomes one of the ordinary kind', () => {
  const { status, data } = transformInternalPurchaseCart(cartAnswer('carts#12_3'))
  expect(status).toBe(200)
  expect(data).toMatchObject({
    selectedTotalQuantity: 2,
    carts: [
      {
        hash: '',
        subsite: { id: 12, subsiteName: '澜枫广场' },
        baskets: [
          {
            id: '7',
            merchant: { name: '优选', type: 'SELF' },
            promotions: [{ id: 3 }],
            basketItems: [
              {
                id: '1',
                isSelected: true,
                isInvalid: false,
                goods: {
                  id: '51',
                  subsiteId: '12',
                  memberCardLevelDiscount: { discount: '0.8', levelName: '金卡' },
                },
              },
              { id: '2', isSelected: false, isInvalid: true },
            ],
          },
        ],
      },
    ],
  })
})

test.each(['12_3', 'carts#12', '#_'])('the cart "%s" names no mall', (cartId) => {
  expect(() => transformInternalPurchaseCart(cartAnswer(cartId))).toThrow(cartId)
})

const checkoutAnswer = {
  cart: {
    cartId: 'carts#12_3',
    subsiteId: 12,
    payableAmount: 60,
    buyLimitRule: { tips: ['每人限购 2 件'] },
    basketMap: {
      '7': {
        id: 7,
        merchantName: '优选',
        basketItems: {
          '1': {
            ...item,
            select: true,
            goods: { ...item.goods, productStyle: { styleName: '颜色:红色  尺码:L' } },
          },
          '2': { ...item, id: 2, select: false },
        },
      },
      '8': { id: 8, merchantName: '自营', basketItems: {} },
    },
  },
  consignees: [
    {
      id: 4,
      name: '林夏',
      mobile: '13800000001',
      selected: true,
      region: { 330106: '西湖区', 330000: '浙江省' },
    },
  ],
  invoice: { name: '澜枫商贸', invoiceStatus: 1 },
  merchantCheckoutParams: {
    '7': {
      deliveryModes: [
        { id: 1001, selected: false },
        { id: 1002, selected: true },
      ],
    },
  },
  nonsupportDeliveryGoods: [{ ...item, id: 3 }],
  payModes: [{ paymentModeType: 'THIRDPARTY_PAYMENT', selected: true }],
}

const change = { activityId: 2, consigneeId: 4, type: OrderTypeEnum.InternalPurchase } as const

test('its checkout keeps what is selected, and shows what cannot be delivered', async () => {
  backEndAnswers(checkoutAnswer)
  const { data } = await putInternalPurchaseCheckout(change)
  expect(data).toMatchObject({
    payableAmount: 60,
    invoice: { name: '澜枫商贸', status: 1 },
    consignees: [
      {
        regions: [
          { id: 330000, name: '浙江省' },
          { id: 330106, name: '西湖区' },
        ],
      },
    ],
    carts: [
      {
        buyLimitRuleTips: ['每人限购 2 件'],
        baskets: [
          {
            id: '7',
            deliveryModeId: 1002,
            basketItems: [
              {
                id: '1',
                payableAmount: 30,
                goods: {
                  specifications: [
                    { title: '颜色', value: '红色' },
                    { title: '尺码', value: 'L' },
                  ],
                },
              },
              { id: '3', status: 'INVALID' },
            ],
          },
          { id: '8', deliveryModes: [], deliveryModeId: undefined, basketItems: [{ id: '3' }] },
        ],
      },
    ],
  })
})

test('the order goes to the chosen address, with each basket under its id', async () => {
  const calls = backEndAnswers(checkoutAnswer)
  const { data: checkout } = await putInternalPurchaseCheckout(change)
  await postInternalPurchaseOrder(checkout, 2)
  expect(calls[1]).toMatchObject({
    line: 'POST /api/v1/orders',
    body: {
      activity_id: 2,
      consignee_id: 4,
      consignee_name: '林夏',
      payment_mode_type: 'THIRDPARTY_PAYMENT',
      type: 'INTERNAL_PURCHASE',
      invoice: { title: '澜枫商贸' },
      cart: { '7': { basket_id: '7' }, '8': { basket_id: '8' } },
    },
  })
})
