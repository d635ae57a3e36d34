export type Trade = '餐饮美食' | '服饰鞋包' | '美妆珠宝' | '家居生活' | '亲子文娱' | '超市数码'

export interface Shop {
  /** Below 100: the merchant's id is the mall's id and this number. */
  number: number
  name: string
  /** Where it is not the shop's name. */
  brand?: string
  floors?: string[]
  trade?: Trade
  introduction?: string
  /** What its pictures show. */
  things?: string
  subsiteIds: number[]
  isSelfRun?: boolean
  isClosed?: boolean
}

const everywhere = [1, 2, 3]

const shop = (
  number: number,
  name: string,
  floors: string,
  trade: Trade,
  things: string,
  introduction: string,
  more: Partial<Shop> = {},
): Shop => ({
  number,
  name,
  floors: floors.split(' '),
  trade,
  things,
  introduction,
  subsiteIds: everywhere,
  ...more,
})

const firstMall = { subsiteIds: [1] }

/** The shops of the group. Each is one merchant in every mall where it has a counter. */
// prettier-ignore
export const shops = {
  coffee: shop(1, '澜屿咖啡', 'L1', '餐饮美食', '☕🥐🍰', '自家烘焙的精品咖啡，可颂每天出炉三次。'),
  nova: shop(2, 'NOVA', 'L2', '服饰鞋包', '🧥👕👖', '为通勤而做的基本款，一件穿过三个季节。'),
  flowers: shop(3, '花间集', 'L1', '家居生活', '💐🌷🌻', '云南直送的鲜花，现场为你扎一束。'),
  linea: shop(4, 'LINEA', 'L2', '服饰鞋包', '👗👜👒', '独立设计师女装与皮具。'),
  bakery: shop(5, '小野家', 'L3', '餐饮美食', '🎂🧁🍮', '只用动物奶油的手作蛋糕店。'),
  muse: shop(6, 'MUSE', 'L1', '美妆珠宝', '💄🧴💅', '护肤与彩妆，到店可免费测肤。'),
  books: shop(7, '云起书店', 'L3 L4', '亲子文娱', '📚📖🖋️', '两层楼的书，和一扇看得见西湖的窗。'),
  home: shop(8, '木色', 'L3', '家居生活', '🛋️🪴🪑', '原木家具与日用器物。'),
  shoes: shop(9, 'Sole & Co', 'L2', '服饰鞋包', '👟🥾🧦', '跑鞋集合店，提供步态测试。'),
  outdoor: shop(10, '北纬三十', 'L4', '服饰鞋包', '⛺🎒🧭', '露营与徒步装备，周末可租。'),
  tea: shop(11, '青禾', 'L2', '家居生活', '🍵🕯️🫖', '一盏茶，一支香。'),
  jewels: shop(12, 'ATELIER', 'L1', '美妆珠宝', '💍💎⌚', '手工珠宝与腕表，终身免费保养。'),
  selfRun: shop(13, '澜枫自营', 'B1', '超市数码', '🛍️🎁🛒', '商场自己挑选、自己发货。', { isSelfRun: true }),
  market: shop(14, '鲜里集市', 'B1', '超市数码', '🍎🥦🍇', '当天到店的果蔬，不卖隔夜菜。'),
  toys: shop(15, '小象乐园', 'L3', '亲子文娱', '🧸🎠🧩', '玩具店里藏着一座旋转木马。'),
  digital: shop(16, '极点数码', 'L4', '超市数码', '🎧📷💻', '新品当天到店，每一台都能上手试。'),
  overseas: shop(17, '环球优选', 'B1', '超市数码', '🍷🍫🧴', '保税仓直发的进口好物。'),
  hotPot: shop(18, '蜀巷火锅', 'L5', '餐饮美食', '🍲🌶️🥩', '牛油现炒，毛肚现切。', firstMall),
  sushi: shop(19, '鮨月', 'L5', '餐饮美食', '🍣🍱🍶', '十二个板前座位的寿司店。', firstMall),
  noodles: shop(20, '巷口面馆', 'B1', '餐饮美食', '🍜🥟🥢', '一碗地道的片儿川。', firstMall),
  cinema: shop(21, '星幕影城', 'L5', '亲子文娱', '🎬🍿🎟️', '九个影厅，会员每周二半价。', firstMall),
  gym: shop(22, '跃动健身', 'L4', '亲子文娱', '🏋️🧘🏊', '恒温泳池，每天二十节团课。', firstMall),
  glasses: shop(23, '明见眼镜', 'L2', '服饰鞋包', '👓🕶️', '验光配镜，一小时可取。', firstMall),
  pets: shop(24, '毛球宠物', 'B1', '家居生活', '🐶🐱🦴', '逛街时，把它交给我们。', firstMall),
  oddName: shop(25, 'H&M 100% 专场#1', 'L2', '服饰鞋包', '👕🧢', '限时快闪，售完即止。', firstMall),
  coffeeUpstairs: shop(26, '澜屿咖啡（露台店）', 'L5', '餐饮美食', '☕🌇', '屋顶花园里的第二家店。', { ...firstMall, brand: '澜屿咖啡' }),
  closed: shop(27, '旧时光唱片', 'L4', '亲子文娱', '💿🎷', '感谢七年相伴，我们后会有期。', { ...firstMall, isClosed: true }),
  long: shop(28, '山海之间·东方生活美学与手作器物集合体验空间（杭州澜枫广场全国首家旗舰店）', 'L3', '家居生活', '🏺🍵🪭', '我们走访了四十七个村镇，把一百多位手艺人的陶器、竹编、蓝染与木作带到这里，每一件都写着作者的名字和它走过的路。店的中间是一张六米长的老船木桌，每个周末有一位手艺人坐在那里干活，您可以看，可以问，也可以挽起袖子一起做。后面的小茶室不收费，水是热的，椅子是修过的，适合逛累了的人。买走的东西坏了，请带回来，我们替您找到当初做它的那双手。', firstMall),
  thin: { number: 29, name: '无名小铺', ...firstMall } as Shop,
  riverside: shop(30, '望江楼', 'L5', '餐饮美食', '🦀🐟🍚', '江景草坪旁的杭帮菜，窗外就是钱塘江。', { subsiteIds: [2] }),
}
