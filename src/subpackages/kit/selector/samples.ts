import { FlashSaleStatus, GoodsDisplayUnit, ProductPricingType } from '@/common/enums/product'
import type { SelectorProps } from '@/features/goods/selector/ProductDetailSpecificationPopup'
import { StyleSelectorType } from '@/features/goods/selector/StyleSelectorType'
import type { Goods } from '@/store/records/goods'

import { pictureOf } from '../lists/samples'

const goodsOf = (emoji: string, details: Partial<Goods>): Goods => ({
  id: '1',
  picUrl: pictureOf('goods', { thing: emoji }),
  shelfStatus: true,
  stock: 20,
  ...details,
})

const shirt = (id: string, color: string, size: string, details: Partial<Goods> = {}) =>
  goodsOf('👕', {
    id,
    salesPrice: 129,
    marketPrice: 199,
    specifications: [
      { attributeId: 2, optionId: size, value: size },
      { attributeId: 1, optionId: color, value: color },
    ],
    ...details,
  })

const attribute = (attributeId: number, title: string, texts: string[]) => ({
  attributeId,
  title,
  attributeOptions: texts.map((text) => ({ optionId: text, optionValue: text })),
})

const shirts: SelectorProps = {
  productName: '新疆长绒棉圆领短袖 T 恤，男女同款宽松版型',
  specification: {
    specifications: [
      attribute(1, '颜色', ['红色', '雾霾蓝', '燕麦白']),
      attribute(2, '尺码', ['M', 'L', 'XL']),
    ],
    specificationGoods: [
      shirt('1', '红色', 'M', { goodsEstimatePrice: { estimatedPrice: 109.9 } }),
      shirt('2', '红色', 'XL', { stock: 4, memberCardLevelDiscount: { memberCardDiscountPrice: 116.1 } }),
      shirt('3', '雾霾蓝', 'M', { minimumOrderQuantity: 2 }),
      shirt('4', '雾霾蓝', 'L', { stock: 0 }),
      shirt('5', '燕麦白', 'L', { shelfStatus: false }),
    ],
  },
}

const only = (productName: string, emoji: string, details: Partial<Goods>): SelectorProps => ({
  productName,
  specification: { specificationGoods: [goodsOf(emoji, details)] },
})

export const samples: Record<string, SelectorProps> = {
  多规格: shirts,
  只换规格: { ...shirts, onlyId: true },
  拼团: {
    ...shirts,
    styleSelectorType: StyleSelectorType.Group,
    groupBuyingInfo: {
      id: 1,
      groupBuyingRuleId: 1,
      groupBuyingNum: 3,
      goodsList: [{ goodsId: 1, price: 129, groupBuyingPrice: 59.5 }],
    },
  },
  称重: {
    ...only('丹东草莓', '🍓', {
      salesPrice: 39.8,
      stock: 5000,
      minimumOrderQuantity: 500,
      stepValue: 100,
      displayUnit: GoodsDisplayUnit.Kg,
    }),
    productType: ProductPricingType.Weight,
  },
  秒杀: only('头戴耳机', '🎧', {
    salesPrice: 899,
    originalPrice: 899,
    flashSale: {
      id: 1,
      price: 599,
      status: FlashSaleStatus.Started,
      startTime: 0,
      systemTime: 1,
      endTime: 2,
    },
  }),
  跨境: {
    ...only('头层牛皮托特包', '👜', { salesPrice: 2800 }),
    crossborderProduct: true,
    onceTradeQuota: 5000,
  },
}
