import { ago, days, hours, type Moment } from '../../clock'
import { countFrom } from '../../ids'
import { pictureOf } from '../../pictures/addresses'
import { productIds } from './productIds'

export interface Review {
  id: number
  productId: number
  /** Of an anonymous review, nobody is told. */
  author?: { name: string; avatar: string }
  /** The line of the order that it was written for. */
  lineId?: number
  score: number
  content?: string
  pictures?: string[]
  at: Moment
}

const reviews: Review[] = []
const nextId = countFrom(8001)

export function addReview(review: Omit<Review, 'id'>) {
  const added = { id: nextId(), ...review }
  reviews.push(added)
  return added
}

/** The latest first. */
export const reviewsOf = (productId: number) =>
  reviews.filter((review) => review.productId === productId).sort((one, other) => other.at - one.at)

export const reviewOfLine = (lineId: number) => reviews.find((review) => review.lineId === lineId)

const authors = Object.entries({
  晚风: '👩🏻',
  柚子茶: '🍊',
  一只橘猫: '🐱',
  山野: '🧑🏻',
  小熊软糖: '🐻',
  每个周末都要去商场从开门逛到打烊的小桃子: '🍑',
}).map(([name, thing]) => ({ name, avatar: pictureOf('avatar', { thing }) }))

const outfits = ['👚', '👚👖', '🛍️', '👚🧢', '🎁', '👚👟']
const photos = (count: number) =>
  outfits
    .slice(0, count)
    .map((things, index) =>
      pictureOf('photo', { things, room: index % 2 ? 'green' : 'cream', width: 600, height: 600 }),
    )

const story =
  '先说结论：值得买。面料是细腻的长绒棉，贴身穿一点都不扎，厚度刚好不透。我 168、55 公斤，M 码合身，想宽松一点可以拍大一码。领口做了双层罗纹，机洗了五六次也没有变形，粉色第一次下水有一点点浮色，之后就没有了。周五晚上下单，周六去专柜自提，店员还帮忙熨好装袋，顺便试了同系列的长裤。唯一的小遗憾是白色没有 XL，本来想给家里人也带一件。总的来说是这个价位里很难挑出毛病的基础款，等补货了还会再来。'

// prettier-ignore
const seeds: [score: number, content?: string, photos?: number][] = [
  [5, '面料很舒服，颜色和图片一样正，已经回购第二件了。', 6], [5, story, 4], [4, '版型不错，稍微偏大一点。', 2],
  [3, '中规中矩，袖口有一根线头。', 1], [5, '到店自提很方便，店员态度特别好。', 3], [1, '洗了一次就缩水了，已经申请售后。', 1],
  [5], [5, '送给爸爸的，他很喜欢。'], [4, '发货很快，第二天就到了。'], [2, '颜色比图片暗不少。'],
  [5, '怎么搭都好看。', 5], [5, '不起球，不掉色。'], [3, '有点薄，适合夏天。'], [5, '会员日买的，很划算。'],
  [4, '包装很用心。'], [5, '一家三口一人一件。'], [3, '尺码不太准，换了一次。'], [5, '和专柜摸到的一样。'],
  [4, '领口不容易变形。'], [1, '等了一个星期才发货。'], [5, '很透气，运动也能穿。'], [5, '基础款里最满意的一件。'],
  [3, '价格再低一点就好了。'], [4, '做工细致。'], [5, '好评，还会再来。'],
]

seeds.forEach(([score, content, count], index) =>
  addReview({
    productId: productIds.colourAndSize,
    author: authors[index % (authors.length + 1)],
    score,
    content,
    pictures: count ? photos(count) : undefined,
    at: ago(hours(5) + days(index * 2)),
  }),
)

// prettier-ignore
const others: [productId: number, ...contents: string[]][] = [
  [2001, '酸得很舒服，放凉了更甜。', '吧台小哥会问你今天想喝亮一点还是厚一点，好评。'],
  [2002, '不喝牛奶的人终于有拿铁了。'],
  [2004, '椰子味是真的椰子，不是香精。', '夏天每天一杯，戒不掉。', '建议少冰。'],
  [2009, '话梅、红糖，做手冲一点都不苦。', '烘焙日期是三天前，很新鲜。'],
  [productIds.tulips, '开了九天，第十天才舍得换。', '包得很漂亮，女朋友发了朋友圈。', '送来还是花苞，第二天全开了。'],
  [productIds.candle, '味道很干净，放在玄关刚刚好。', '已经是第三只，空杯子拿来插笔。'],
  [2221, '三分糖正好，珍珠很有嚼劲。'],
  [productIds.bodyLotion, '不黏，抹完可以马上穿衣服。', '冬天也够滋润。'],
  [productIds.trenchCoat, '165，穿 S，袖子刚好到手腕。', '比想象的轻，出差卷起来放包里，抖一抖就平。'],
  [productIds.dress, '颜色比图片还好看，像湖水。', '转圈真的会飞起来。'],
  [productIds.runningShoes, '跑了二十公里，脚底不疼了。', '店里先做了步态测试，推荐得很准。'],
  [2301, '奶油轻，不腻，草莓是酸甜的。'],
  [productIds.teddy, '女儿给它起了名字，现在吃饭也要给它摆一副碗筷。', '毛很软，不掉。'],
  [productIds.promotionPrice, '开车戴很清楚，不晕。', '脸大也能戴，显脸小。', '直降的时候买的，值。'],
  [productIds.flashRunning, '秒杀抢到的，花比想象的新鲜。'],
  [productIds.twoOpenGroups, '冬天会结晶，是真蜜。', '和同事拼的，一人一罐。'],
]

others.forEach(([productId, ...contents], place) =>
  contents.forEach((content, index) =>
    addReview({
      productId,
      author: authors[(place + index) % authors.length],
      score: 5 - ((place + index) % 4 === 3 ? 1 : 0),
      content,
      at: ago(hours(7 + place * 3) + days(1 + index * 6)),
    }),
  ),
)
