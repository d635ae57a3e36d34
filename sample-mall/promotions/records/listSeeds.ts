import { days, during, hours, onDay, onDays } from '../../clock'
import { couponRuleIds } from '../../coupons/records/couponRuleIds'
import { couponRule, couponRules } from '../../coupons/records/couponRules'
import { addProduct } from '../../goods/records/goods'
import { type Product, product } from '../../goods/records/product'
import { memberIds } from '../../member/memberIds'
import { type Shop, shops } from '../../merchants/records/shops'
import { flashSales } from './flashSales'
import { groupRules } from './groupBuying'
import { presaleReservations, presales, reserved } from './presales'

// The pages of offers have goods of their own. So nothing else in the mall changes with the hour of a flash sale.

/** Each is written "thing name price offer-price"; "-" is no picture. Ids count on from the first. */
function offer(
  firstId: number,
  shop: Shop,
  categoryId: number,
  rows: string,
  more?: (id: number) => Partial<Product>,
) {
  return rows
    .trim()
    .split(/\s*[|\n]\s*/)
    .map((row, index) => {
      const [thing, words = '', usual, price] = row.split(' ')
      const [id, name] = [firstId + index, words.replaceAll('_', ' ')]
      const own = { isPromotionOnly: true, ...more?.(id) }
      addProduct(product(id, name, thing === '-' ? undefined : thing, Number(usual), shop, categoryId, own))
      return { productId: id, name, price: Number(price) }
    })
}

/** The offer on a product has a number that follows from the product's. */
const offerIdOf = (productId: number) => productId + 40_000

// prettier-ignore
const sessions = [
  { day: 0, hour: 10, length: 4, stock: 60, sold: 41, goods: offer(2601, shops.outdoor, 621, '🏮 营地氛围灯笼 89 49') },
  { day: 0, hour: 10, length: 12, stock: 40, sold: 12, goods: offer(2602, shops.toys, 511, '🪀 木质悠悠球 49 29.9') },
  { day: 0, hour: 14, length: 6, stock: 30, sold: 22, goods: offer(2603, shops.digital, 611, '🎤 家用无线麦克风 399 259') },
  { day: 0, hour: 14, length: 10, stock: 1500, sold: 0, goods: offer(2604, shops.linea, 222, '👝 羊皮手拿包 169 99') },
  { day: 0, hour: 20, length: 6, stock: 25, sold: 0, goods: offer(2605, shops.outdoor, 621, '🎒 城市通勤背包 429 299') },
  { day: 1, hour: 10, length: 4, stock: 20, sold: 0, goods: offer(2606, shops.home, 421, `
    ⏰ 静音双铃闹钟 129 79 | - 替换灯芯 9 5
    🖼️ 西湖十景手工丝网版画_艺术家亲笔签名编号典藏版（含黑胡桃木画框与防紫外线玻璃） 12800 9999.99`) },
  { day: 1, hour: 14, length: 4, stock: 50, sold: 0, goods: offer(2611, shops.linea, 212, '🩱 连体泳衣 199 119') },
]

for (const { day, hour, length, stock, sold, goods } of sessions) {
  const startsAt = onDay(day) + hours(hour)
  const endsAt = startsAt + hours(length)
  for (const { productId, price } of goods)
    flashSales.push({ id: offerIdOf(productId), productId, price, stock, sold, startsAt, endsAt })
}

// prettier-ignore
const groupGoods = offer(2621, shops.market, 122, `
  🧺 江南四季风物礼篮_十二种老字号糕点蜜饯与山货（手编竹篮装，附节气手册和贺卡） 1688 1288.88 | - 保鲜袋 9 6
  🍚 五常大米_5kg 89 69 | 🥟 荠菜鲜肉水饺 36 25.9 | 🧀 马苏里拉芝士 42 29.9 | 🥓 烟熏培根 39 28 | 🧈 发酵黄油 45 35
  🍗 奥尔良鸡腿 49 36 | 🍤 黄金凤尾虾 59 45 | 🦪 乳山生蚝_12_只 99 69 | 🦑 深海鱿鱼须 46 32 | 🐟 东海鲜鱼_2_条 68 49
  🍝 意大利面_3_袋 39 26 | 🥫 番茄罐头_6_听 54 39 | 🧃 鲜榨苹果汁_12_盒 72 49.9 | 🍡 三色糯米团 26 18
  🍘 海苔米饼 22 15 | 🥣 坚果燕麦片 58 42 | 🧂 喜马拉雅粉盐 28 19.9 | 🥞 松饼预拌粉 25 16.8`)

const soldAs = (couponRuleId: number) => ({ type: 'VIRTUAL_COUPON', couponRuleId }) as const

// prettier-ignore
const groupTreats = offer(2653, shops.selfRun, 7, `
  🎳 周末全家保龄球畅打三小时套票（两大两小，含球鞋租借、饮品四杯及教练指导，节假日通用） 1288 888.88 | - 寄存券 5 3
  🎤 欢唱两小时券 128 68 | ⛸️ 真冰场体验券 98 59 | 🧗 攀岩体验券 158 99 | 🏊 恒温泳池单次券 80 49 | 🎨 油画体验课券 168 99
  💆 肩颈按摩券 138 88 | 💇 洗剪吹券 98 58 | 📸 证件照拍摄券 79 49 | 🧘 瑜伽体验课券 120 39.9 | 🎯 射箭体验券 88 55
  🎱 台球一小时券 60 35 | 🕹️ 游戏币_100_枚券 100 59 | 🚗 精致洗车券 68 39 | 🐩 宠物洗护券 128 79 | 🍢 关东煮套餐券 28 18
  🌮 塔可套餐券 48 32 | 🍛 咖喱饭券 42 29.9 | 🍧 刨冰兑换券 26 16`, (id) => soldAs(offerIdOf(id)))

for (const { productId, name } of groupTreats)
  couponRules.push(couponRule(offerIdOf(productId), name, 'GIFT', { channel: 'OFFLINE', validity: 60 }))

const groupPackage = offer(2651, shops.selfRun, 7, '🧧 好友逛街券包 19.9 9.9', () =>
  soldAs(couponRuleIds.packageOfThree),
)

groupRules.push(
  ...[...groupGoods, ...groupPackage, ...groupTreats].map(({ productId, price }, index) => ({
    id: offerIdOf(productId),
    productId,
    price,
    size: 2 + (index % 4),
    openHours: 24,
    ...onDays(-5, 20),
  })),
)

// prettier-ignore
const paidInFull = offer(2701, shops.home, 421, `
  🛏️ 北美黑胡桃木榫卯双人床_一米八（含天然乳胶床垫、两只床头柜，送货上门并安装） 18888 15888.88 | - 桌脚垫 12 9
  🛋️ 云朵双人沙发 2399 1999 | 🪑 实木休闲椅 899 699 | 🕰️ 黄铜座钟 569 459 | 💡 复古钨丝灯 499 399 | 🗄️ 双层文件柜 2699 2199
  🫖 胭脂釉茶壶 688 528 | 🍽️ 白瓷餐具_16_件 459 369 | 🥂 水晶香槟杯 199 149 | 🔪 锻打厨刀 369 289 | 🥘 铸铁海鲜饭锅 799 599
  🥢 乌木筷_10_双 128 98 | 🧶 手织毛线礼盒 599 469 | 🛁 珐琅浴缸 2999 2499 | 🧹 棕榈扫帚 89 69 | 🎍 新年竹艺摆件 168 128
  🌵 仙人掌组盆 99 79 | 🎐 玻璃风铃 69 49 | 🪟 隔音飘窗 459 359 | 🪵 原木墩边几 899 729`)

presales.push(
  ...paidInFull.map(({ productId, price }, index) => ({
    id: offerIdOf(productId),
    productId,
    price,
    mode: 'FULL_PAYMENT' as const,
    buying: during(-days(1), days(9)),
    shipsBy: onDay(15 + index, '23:59:59'),
  })),
)

// prettier-ignore
const byReservation = offer(2731, shops.toys, 511, `
  🏰 童话城堡机械积木十周年典藏版_六千八百粒（含灯光组件、亚克力展示盒与设计师签名卡） 12999 10888.88 | - 展示底座 19 15
  🚀 登月火箭模型 899 799 | 🏎️ 合金赛车模型 399 329 | 🦖 霸王龙模型 299 249 | ⛵ 木质帆船模型 599 499 | 🐼 熊猫限定公仔 199 169
  🦄 独角兽八音盒 269 219 | 🐉 生肖龙摆件 499 399 | ♟️ 胡桃木国际象棋 699 569 | 🎻 迷你小提琴 359 299 | 🔭 入门天文望远镜 999 799
  🚁 遥控直升机 459 379 | 🎠 旋转木马音乐盒 329 269 | 🪆 手绘套娃 189 149 | 🎲 限定桌游 299 239 | 🛸 悬浮飞碟 169 129
  🚒 消防车积木 399 319 | 🎹 儿童电子琴 599 479 | 🦊 狐狸毛绒公仔 159 129`)

/** Days since reserving began: it has closed, buying is on, and all is over. */
const ages = [2.25, 4, 6]

byReservation.forEach(({ productId, price }, index) => {
  presales.push(reserved(offerIdOf(productId), productId, price, -ages[index % ages.length]!))
  presaleReservations.add(memberIds.linXia, offerIdOf(productId))
})
