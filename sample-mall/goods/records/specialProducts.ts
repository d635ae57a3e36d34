import { days, during, hours } from '../../clock'
import { couponRuleIds } from '../../coupons/records/couponRuleIds'
import { shops } from '../../merchants/records/shops'
import { pictureOf } from '../../pictures/addresses'
import { product, type Variant } from './product'
import { productIds as ids } from './productIds'

const shirts: Variant[] = [
  { options: ['粉色', 'M'] },
  { options: ['粉色', 'L'] },
  { options: ['粉色', 'XL'], price: 139 },
  { options: ['白色', 'M'], isUndyed: true },
  { options: ['白色', 'L'], isUndyed: true },
  { options: ['绿色', 'M'], thing: '👕', stock: 0 },
  { options: ['绿色', 'L'], thing: '👕' },
  { options: ['绿色', 'XL'], thing: '👕', price: 139 },
]

const coupon = (couponRuleId: number, marketPrice: number) =>
  ({ type: 'VIRTUAL_COUPON', couponRuleId, marketPrice }) as const

/** Each of these shows one thing that goods can be. */
// prettier-ignore
export const specialProducts = [
  product(ids.colourAndSize, '长绒棉圆领上衣', '👚', 129, shops.nova, 211, { marketPrice: 199, attributes: ['颜色', '尺码'], variants: shirts }),
  product(ids.weighed, '智利车厘子', '🍒', 98, shops.market, 131, { type: 'WEIGHT', stock: 50_000, minimum: 500, weight: { step: 500, unit: 'KG' }, description: '果园直飞，落地当晚到店。收到有坏果，拍张照片就赔。' }),
  product(ids.weighedInGrams, '舟山鲜活红虾', '🦐', 76, shops.market, 132, { type: 'WEIGHT', stock: 20_000, minimum: 250, weight: { step: 50, unit: 'G' } }),
  product(ids.combined, '咖啡可颂早餐组', '🥐☕', 58, shops.coffee, 111, { type: 'COMBINE', marketPrice: 70, parts: [{ productId: ids.pourOver, quantity: 1 }, { productId: ids.croissant, quantity: 2 }] }),
  product(ids.crossBorder, '法国修护精华 50ml', '🧴', 800, shops.overseas, 311, { isCrossBorder: true, marketPrice: 1080 }),
  product(ids.trial, '晨露面霜试用装 5ml', '🫙', 9.9, shops.muse, 311, { isTrial: true, limit: 1 }),
  product(ids.soldOut, '瑰夏咖啡豆 100g', '🫘☕', 168, shops.coffee, 111, { stock: 0 }),
  product(ids.offShelf, '中秋流心月饼', '🥮', 188, shops.bakery, 121, { isOffShelf: true }),
  product(ids.notYetOnSale, '樱花限定咖啡杯', '☕🌸', 119, shops.coffee, 111, { saleTime: during(hours(5), days(10)) }),
  product(ids.limitThree, '招牌拿铁咖啡', '☕🥛', 19.9, shops.coffee, 111, { limit: 3, marketPrice: 32 }),
  product(ids.minimumTwo, '大杯冰咖啡', '🥤🧊', 15, shops.coffee, 111, { minimum: 2 }),
  product(ids.watermarked, '榛果风味咖啡', '☕🌰', 31, shops.coffee, 111, { watermark: pictureOf('watermark', { text: '人气新品' }) }),
  product(ids.video, '复古胶片相机', '📷', 1599, shops.digital, 611, { video: '/pictures/films/mall.mp4' }),
  product(ids.estimatePrice, '羊毛混纺手套', '🧤', 160, shops.nova, 211, { estimate: { price: 135, condition: 'QUANTITY', value: 2 } }),
  product(ids.memberPrice, '法式宽檐草帽', '👒', 200, shops.linea, 222, { memberDiscount: { fromLevel: 2, rate: 0.9 } }),
  product(ids.promotionPrice, '偏光太阳镜', '🕶️', 399, shops.linea, 222, { promotionPrice: 299, marketPrice: 399, description: '偏光镜片，开车不晃眼。镜架松了，随时来店里调。' }),
  product(ids.otherMall, '望江楼醉蟹礼盒', '🦀', 268, shops.riverside, 132),
  product(ids.selfRun, '澜枫帆布袋', '🛍️', 39, shops.selfRun, 222),
  product(ids.sixtyYuan, '龙井茶酥礼盒', '🥮🍵', 60, shops.selfRun, 122),
  product(ids.cheap, '海盐棒棒糖', '🍭', 5, shops.selfRun, 122),
  product(ids.aboveTradeLimit, '瑞士机械腕表', '⌚', 6800, shops.overseas, 223, { isCrossBorder: true }),
  product(ids.twoLeft, '手作柴烧花瓶', '🏺', 320, shops.home, 421, { stock: 2 }),
  product(ids.forPoints, '澜枫晴雨伞', '☂️', 0, shops.selfRun, 421, { type: 'POINTS', points: 800, marketPrice: 69 }),
  product(ids.present, '枫叶钥匙扣', '🍁', 15, shops.coffee, 421, { type: 'GIFT' }),
  product(ids.otherPresent, '长柄咖啡勺', '🥄', 18, shops.coffee, 421, { type: 'GIFT' }),

  product(ids.coupon, '100 元全场代金券', '🎟️', 88, shops.selfRun, 7, coupon(couponRuleIds.sold, 100)),
  product(ids.couponPackage, '周末逛街券包', '🧧', 9.9, shops.selfRun, 7, coupon(couponRuleIds.packageOfThree, 45)),
  product(ids.couponGroup, '双人下午茶券', '🫖🍰', 128, shops.selfRun, 7, coupon(couponRuleIds.afternoonTea, 198)),

  product(ids.flashRunning, '红玫瑰礼盒', '🌹🎁', 199, shops.flowers, 411),
  product(ids.flashComing, '无线游戏手柄', '🎮', 329, shops.digital, 611),
  product(ids.flashOver, '纯棉运动袜 5 双', '🧦', 69, shops.shoes, 221),
  product(ids.flashSoldOut, '海盐冰淇淋 6 支', '🍦', 59, shops.market, 122),
  product(ids.twoOpenGroups, '东北椴树蜜 500g', '🍯', 79, shops.market, 122),
  product(ids.twelveOpenGroups, '散养土鸡蛋 30 枚', '🥚🧺', 59, shops.market, 132),
  product(ids.newCustomerGroup, '原切西冷牛排 2 片', '🥩', 99, shops.market, 132),
  product(ids.presaleFullPayment, '阳澄湖大闸蟹 8 只', '🦀', 498, shops.market, 132),
  product(ids.presaleBeforeReserving, '联名限量滑板', '🛹', 899, shops.outdoor, 621),
  product(ids.presaleReserving, '城市限定球鞋', '👟', 1299, shops.shoes, 221),
  product(ids.presaleBeforeBuying, '典藏机器人模型', '🤖', 599, shops.toys, 511),
  product(ids.presaleBuying, '十五年陈酿黄酒', '🍶', 688, shops.selfRun, 122),
  product(ids.presaleOver, '签名版 CD 专辑', '💿', 358, shops.books, 512),
  product(ids.bargainRunning, '铸铁平底锅', '🍳', 269, shops.home, 421),
  product(ids.bargainComing, '儿童滑板车', '🛴', 399, shops.toys, 511),
  product(ids.bargainOver, '登机旅行箱', '🧳', 599, shops.outdoor, 621),
  product(ids.bargainReached, '藤编野餐篮', '🧺', 189, shops.home, 421),

  product(ids.thin, '咖啡滤纸', undefined, 12, shops.coffee, 111, { sales: 0 }),
  product(ids.long, '澜屿十周年纪念 埃塞俄比亚古吉产区九十六小时厌氧日晒 竞标批次浅烘焙咖啡豆与手作陶瓷分享壶典藏礼盒（附烘焙师亲笔风味卡）', '🎁', 12888.88, shops.coffee, 111, {
    marketPrice: 16888.88,
    sales: 128_600,
    description: '从海拔两千一百米的庄园到你的杯中，这一批豆子经过了三次手选与两次杯测。采摘那年雨季来得晚，果子在树上多挂了两周，糖分高得惊人；咖啡农把它们密封发酵九十六小时，再铺在架子上晒了二十一天，每小时翻一次。喝起来先是茉莉和佛手柑，接着是熟透的杏子，最后留下一点像红酒的尾韵。随盒的分享壶出自景德镇一位八十岁的老师傅，每只的釉色都不一样，壶底有他的签名。全球只烘了三百份，每份都附一张烘焙师手写的风味卡，编号从一开始，可以在店里查到是哪一天、哪一炉。',
    attributes: ['研磨程度与包装方式'],
    variants: [{ options: ['整豆不研磨，充氮分装为十二小罐，附胡桃木收纳盒'] }, { options: ['中细研磨，适合手冲与聪明杯，附滤纸一百张'] }],
  }),
]
