import { couponRuleIds } from '../../coupons/records/couponRuleIds'
import { type CouponRule, couponRule, couponRules } from '../../coupons/records/couponRules'
import { addProduct } from '../../goods/records/goods'
import { type Product, product } from '../../goods/records/product'
import { productIds } from '../../goods/records/productIds'
import { virtualCategories, virtualCategoryIds } from '../../goods/records/virtualCategories'
import { shops } from '../../merchants/records/shops'
import { pictureOf } from '../../pictures/addresses'

export const couponGoodsIds = {
  /** Three for each member. */
  limited: 1571,
  lunch: 1572,
  cinema: 1573,
  breakfast: 1574,
  twoKinds: 1575,
  fourKinds: 1576,
  parking: 1577,
  balance: 1578,
  tillCash: 1579,
  free: 1580,
  thin: 1598,
  long: 1599,
}

const ids = couponGoodsIds

/** A product's own coupon rule has a number that follows from its own. */
const ruleIdOf = (productId: number) => productId + 2000

function sell(id: number, name: string, thing: string | undefined, price: number, more: Partial<Product>) {
  addProduct(product(id, name, thing, price, shops.selfRun, 7, { type: 'VIRTUAL_COUPON', ...more }))
  return id
}

/** Something that is handed over in the mall, for its coupon. */
function treat(
  id: number,
  name: string,
  thing: string,
  price: number,
  worth: number,
  more?: Partial<Product>,
) {
  const terms: Partial<CouponRule> = {
    channel: 'OFFLINE',
    validity: 60,
    picture: pictureOf('goods', { thing }),
  }
  couponRules.push(couponRule(ruleIdOf(id), name, 'GIFT', terms))
  return sell(id, name, thing, price, { couponRuleId: ruleIdOf(id), marketPrice: worth, ...more })
}

function bundle(
  id: number,
  name: string,
  thing: string,
  price: number,
  parts: [productId: number, quantity: number][],
) {
  const contents = parts.map(([productId, quantity]) => ({ ruleId: ruleIdOf(productId), quantity }))
  couponRules.push(couponRule(ruleIdOf(id), name, 'PACKAGE', { channel: 'OFFLINE', contents }))
  return sell(id, name, thing, price, { couponRuleId: ruleIdOf(id), marketPrice: price * 2 })
}

const food = [
  treat(ids.limited, '拿铁咖啡兑换券', '☕', 19.9, 32, { limit: 3 }),
  treat(ids.lunch, '工作日单人午餐券', '🍱', 39, 58),
  treat(ids.breakfast, '现烤贝果兑换券', '🥯', 9.9, 18),
  treat(ids.free, '新品试饮券', '🥤', 0, 12, { limit: 1 }),
  ...(
    [
      ['双人火锅套餐券', '🍲', 168],
      ['寿司拼盘券', '🍣', 88],
      ['招牌拉面券', '🍜', 29.9],
      ['九寸披萨券', '🍕', 49],
      ['汉堡套餐券', '🍔', 32],
      ['甜筒兑换券', '🍦', 6.6],
      ['切片蛋糕券', '🍰', 22],
      ['甜甜圈四只装券', '🍩', 26],
      ['轻食沙拉券', '🥗', 28],
    ] as const
  ).map(([name, thing, price], index) => treat(1581 + index, name, thing, price, Math.ceil(price * 1.4))),
]

const leisure = [
  treat(ids.cinema, '影城通兑券', '🍿', 35, 80),
  bundle(ids.twoKinds, '午餐观影双享包', '🎬', 69, [
    [ids.lunch, 1],
    [ids.cinema, 1],
  ]),
  bundle(ids.fourKinds, '澜枫一日畅玩包', '🎡', 129, [
    [ids.breakfast, 4],
    [ids.lunch, 1],
    [ids.cinema, 2],
    [ids.limited, 1],
  ]),
  treat(
    ids.long,
    '澜枫广场十周年庆典亲子乐园全天畅玩两大一小家庭套票（含手作课堂、旋转木马及纪念相册，节假日通用）',
    '🎠',
    1288.88,
    1888,
  ),
]

const shopping = [
  sell(ids.parking, '两小时停车券', '🚗', 8, {
    couponRuleId: couponRuleIds.parkingTwoHours,
    marketPrice: 16,
  }),
  sell(ids.balance, '50 元余额券', '💰', 47.5, { couponRuleId: couponRuleIds.balance, marketPrice: 50 }),
  sell(ids.tillCash, '百货 100 元面值券', '🛍️', 92, {
    couponRuleId: couponRuleIds.tillCash,
    marketPrice: 100,
  }),
  sell(ids.thin, '3 元代金券', undefined, 1, { couponRuleId: couponRuleIds.thin }),
]

const shelves = [
  { id: 911, name: '美食饮品', productIds: food },
  { id: 912, name: '休闲玩乐', productIds: leisure },
  { id: 913, name: '购物停车', productIds: [productIds.coupon, ...shopping] },
]
virtualCategories.push(...shelves)

/** The categories of the coupon goods' own page, in the order of its tabs. */
export const couponCategoryIds = [
  virtualCategoryIds.coupons,
  ...shelves.map(({ id }) => id),
  virtualCategoryIds.empty,
]
