import { DeliveryModeIdType } from '@/common/enums/order'
import { GoodsDisplayUnit, ProductPricingType } from '@/common/enums/product'
import { formatKiloGram, formatPrice, formatWeightPrice } from '@/common/pure/prices'
import { getShippingDay } from '@/features/checkout/getShippingDay'
import { selectedOf } from '@/services/checkout/checkout'
import type { CheckoutBasket, CheckoutCart, CheckoutItem, DeliveryMode } from '@/store/records/checkout'
import type { RowGoods } from '@/store/records/goods'

import { deliveryLabels, isPaidWithPoints } from '../checkoutFacts'

/** How the baskets of one mall are delivered, in a few words. */
export function summarizeDelivery({ baskets }: CheckoutCart) {
  const modes = baskets.flatMap(({ deliveryModes }) => deliveryModes)
  if (modes.length === 0) return '无可用配送方式，请更换收货信息'
  const names = [...new Set(modes.filter(({ selected }) => selected).map(({ name }) => name))]
  return names.length > 1 ? '已选择多种配送方式' : (names[0] ?? '')
}

export function getDeliveryLabel(mode?: DeliveryMode) {
  if (!mode) return '请选择'
  const usual = deliveryLabels[mode.id]
  return usual ? mode.name || usual : ''
}

function describeTime({ deliveryDescription, deliveryStartTime, deliveryEndTime }: CheckoutBasket) {
  const day = deliveryDescription ? `${deliveryDescription}  ` : '选择时间'
  return deliveryEndTime ? `${day}${deliveryStartTime ?? ''} -  ${deliveryEndTime}` : day
}

/** The lines under a basket's delivery mode. */
export function getDeliveryDetails(
  basket: CheckoutBasket,
): { caption: string; value: string; isTime?: boolean }[] {
  const mode = selectedOf(basket.deliveryModes)
  const time = { value: describeTime(basket), isTime: true }
  if (mode?.id === DeliveryModeIdType.CitywideDelivery) return [{ caption: '预计送达时间', ...time }]
  if (mode?.id !== DeliveryModeIdType.SelfMention) return []
  return [
    { caption: '自提时间', ...time },
    { caption: '自提地点', value: mode.address ?? '' },
    ...(mode.tip ? [{ caption: '温馨提示', value: mode.tip }] : []),
  ]
}

/** The presents that go with the order: first the basket's, then those of its items. */
export const getPresents = ({ rewards, basketItems }: CheckoutBasket) =>
  [...(rewards ?? []), ...(basketItems ?? []).flatMap((item) => item.rewards ?? [])].flatMap(
    ({ rewardType, presents }) =>
      (presents ?? []).filter(({ select }) => select).map((present) => ({ present, rewardType })),
  )

export const describeSpecification = ({ specifications }: RowGoods) =>
  (specifications ?? [])
    .map(({ value }) => value?.trim())
    .filter(Boolean)
    .join('；')

function describePrice(item: CheckoutItem) {
  const { goods } = item
  const { salesPrice: price, point } = goods
  if (isPaidWithPoints(item))
    return [point != null && `${point}积分`, !!price && Number(price) !== 0 && `${formatPrice(price)}元`]
      .filter(Boolean)
      .join('+')
  if (price == null) return ''
  return goods.type === ProductPricingType.Weight
    ? `￥${formatWeightPrice(price).join('.')}/${goods.priceDisplayUnit || 'kg'}`
    : `￥${formatPrice(price)}`
}

function describeQuantity({ goods, quantity }: CheckoutItem) {
  if (quantity == null) return ''
  if (goods.type !== ProductPricingType.Weight) return `×${quantity}`
  return `×${goods.displayUnit === GoodsDisplayUnit.Kg ? formatKiloGram(quantity) : `${quantity}g`}`
}

export const describeUnitPrice = (item: CheckoutItem) =>
  [describePrice(item), describeQuantity(item)].filter(Boolean).join(' ')

export const getShippingDates = ({ goodsTags }: RowGoods) =>
  (goodsTags ?? []).flatMap((tag) => getShippingDay(tag) ?? []).map((day) => `${day}前发货`)
