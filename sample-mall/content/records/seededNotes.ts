import { ago, hours } from '../../clock'
import { memberIds } from '../../member/memberIds'
import { pictureOf } from '../../pictures/addresses'
import { split } from '../../pictures/rooms'
import type { Note } from './note'
import { topicIds } from './topics'

/** Picture notes count on from the first, and so do videos. */
export const noteIds = {
  /** Of the first merchant, as is `video`; each has seven likes. */
  pictures: 7001,
  video: 7101,
  ownOfLinXia: 7003,
  over10000Likes: 7002,
  thin: 7098,
  long: 7099,
}

const { linXia, guBei, creator, thin, long, guideWithCard, guideWithoutCard } = memberIds
const { coffee, outfits, flowers, family, food, weekend } = topicIds

type Row = [
  title: string,
  things: string,
  authorId: number,
  topicId: number,
  merchantId: number,
  productId?: number,
]

const pictureRows: Row[] = [
  ['一杯手冲咖啡的三分钟', '☕🫘🫖', guideWithCard, coffee, 101, 2001],
  ['一件风衣的五种穿法', '🧥👖👜', creator, outfits, 102, 2261],
  ['郁金香这样养，能开十天', '🌷💐🪴', linXia, flowers, 103, 2201],
  ['刚出炉的可颂，配什么咖啡', '🥐☕', guideWithoutCard, coffee, 101],
  ['第一双跑鞋怎么选', '👟🧦', guBei, weekend, 109],
  ['带娃逛一天的省力路线', '🎠🧸🍦', creator, family, 115, 2311],
  ['排队一小时的火锅值不值', '🍲🥩🌶️', long, food, 118],
  ['露台上的日落和冰咖啡', '🥤🍰', linXia, coffee, 126],
  ['碎花裙的季节到了', '👗👒', creator, outfits, 104, 2271],
  ['在书店窗边坐一下午', '📚🍵', guBei, weekend, 107],
  ['云南咖啡豆到店了', '🫘☕', guideWithCard, coffee, 101, 2009],
  ['十二个座位的寿司店', '🍣🍶🍱', creator, food, 119],
  ['卧室里的白茶香', '🕯️🌿', linXia, flowers, 111, 2211],
  ['今年的生日蛋糕选它', '🎂🍓', long, food, 105],
  ['新手露营清单', '⛺🎒🔦', guBei, weekend, 110],
  ['咖啡师的早餐吃什么', '🥯🥪☕', 13, coffee, 101],
  ['通勤衬衫的小心机', '👔🧣', 16, outfits, 102, 2262],
  ['本周花单：向日葵', '🌻💐', 17, flowers, 103, 2203],
  ['一千片拼图完工', '🧩🚂', long, family, 115],
  ['B1 那碗片儿川', '🍜🥟', guBei, food, 120],
  ['秋冬口红试色', '💄💅', creator, outfits, 106, 2241],
  ['给阳台添点绿', '🪴🪑', linXia, flowers, 108],
]

const shapes = [
  { width: 600, height: 800 },
  { width: 600, height: 600 },
  { width: 800, height: 600 },
  { width: 600, height: 750 },
]

const plaza = {
  name: '澜枫广场',
  address: '湖滨路 88 号',
  districtAdCode: '330102',
  latitude: 30.2531,
  longitude: 120.1652,
}

function pictureNote([title, things, authorId, topicId, merchantId, productId]: Row, index: number): Note {
  return {
    id: noteIds.pictures + index,
    authorId,
    subsiteId: 1,
    title,
    text: `${title}。\n周末路过，本来只想看看，结果待了很久。工作日下午人最少，记得先领券再去。`,
    pictures: [things, ...split(things).slice(1)].map((shown, position) => {
      // The third picture has another shape than the cover.
      const shape = shapes[(index + (position === 2 ? 2 : 0)) % shapes.length]!
      return { url: pictureOf('photo', { things: shown, ...shape }), ...shape }
    }),
    place: index % 3 === 2 ? undefined : plaza,
    editedAt: index === 1 ? ago(hours(1)) : undefined,
    topicIds: [topicId],
    merchantId,
    productIds: productId ? [productId] : [],
    status: 'published',
    createdAt: ago(hours(2 + index * 17)),
    otherLikes: [7, 12_800][index] ?? (index * 137) % 420,
  }
}

const films = {
  mall: { url: '/pictures/films/mall.mp4', seconds: 12 },
  short: { url: '/pictures/films/stroll.mp4', seconds: 6 },
}

/** Each story was filmed too. */
function videoNote(row: Row, index: number): Note {
  const note = pictureNote(row, index)
  const shape = { width: 540, height: 720 }
  return {
    ...note,
    id: noteIds.video + index,
    title: `跟拍｜${note.title}`,
    pictures: [
      {
        url: pictureOf('photo', { things: row[1], room: index % 2 ? 'night' : 'green', ...shape }),
        ...shape,
      },
    ],
    video: index % 3 === 1 ? films.short : films.mall,
    createdAt: ago(hours(60 + index * 19)),
    otherLikes: 7 + ((index * 53) % 300),
  }
}

export const seededNotes: Note[] = [
  ...pictureRows.map(pictureNote),
  ...pictureRows.map(videoNote),
  {
    ...pictureNote(['咖啡', '☕', thin, coffee, 101], 3),
    id: noteIds.thin,
    text: undefined,
    topicIds: [],
    place: undefined,
    merchantId: undefined,
    otherLikes: 0,
  },
  {
    ...pictureNote(
      [
        '从早上十点开门一直逛到晚上十点打烊，我把澜枫广场六层楼的咖啡和甜品全都替你们尝了一遍',
        '☕🍰🧁',
        long,
        coffee,
        101,
      ],
      4,
    ),
    id: noteIds.long,
    text: '先从一楼的手冲开始，再坐扶梯上三楼吃一块草莓蛋糕，傍晚到屋顶花园看日落。\n'.repeat(20),
    productIds: [2001, 2021, 2301, 2221, 1099],
    topicIds: [coffee, food, weekend, topicIds.long],
  },
]
