import { ago, days } from '../../clock'
import { memberIds } from '../../member/memberIds'
import { pictureOf } from '../../pictures/addresses'
import type { Note } from './note'
import { topicIds } from './topics'

const FIRST_ID = 7401
const FLORIST_ID = 17
const FLOWER_SHOP_ID = 103

const solarTerms =
  '立春 雨水 惊蛰 春分 清明 谷雨 立夏 小满 芒种 夏至 小暑 大暑 立秋 处暑 白露 秋分 寒露 霜降 立冬 小雪 大雪 冬至 小寒 大寒'
const months = '一 二 三 四 五 六 七 八 九 十 十一 十二'
const flowers = [
  ['樱花', '🌸'],
  ['郁金香', '🌷'],
  ['玫瑰', '🌹'],
  ['向日葵', '🌻'],
  ['木槿', '🌺'],
  ['小雏菊', '🌼'],
  ['枫叶', '🍁'],
] as const

type Row = [authorId: number, title: string, things: string]

const series = (authorId: number, occasions: string, titleOf: (occasion: string, flower: string) => string) =>
  occasions.split(' ').map((occasion, index): Row => {
    const [flower, thing] = flowers[index % flowers.length]!
    return [authorId, titleOf(occasion, flower), `${thing}🌿`]
  })

const rows: Row[] = [
  [memberIds.linXia, '跟着二十四节气插了一整年的花，这是我留下的每一只瓶子和每一条养花心得', '💐🏺'],
  ...series(memberIds.linXia, solarTerms, (term, flower) => `${term}，插一瓶${flower}`),
  ...series(FLORIST_ID, months, (month, flower) => `${month}月花单：${flower}`),
  [memberIds.thin, '花', '🌷'],
  [memberIds.linXia, '叶', '🍃'],
]

/** Older notes, enough for a third page of one topic, of its ranking and of 林夏's analysis. The last two are thin. */
export const flowerCalendar = rows.map(([authorId, title, things], index): Note => {
  const isThin = index >= rows.length - 2
  const shape = { width: 600, height: index % 3 ? 750 : 600 }
  return {
    id: FIRST_ID + index,
    authorId,
    subsiteId: 1,
    title,
    text: isThin ? undefined : `${title}。\n斜剪根，浅水养，每天换一次水。`,
    pictures: [{ url: pictureOf('photo', { things, ...shape }), ...shape }],
    topicIds: [topicIds.flowers],
    merchantId: isThin ? undefined : FLOWER_SHOP_ID,
    productIds: [],
    status: 'published',
    createdAt: ago(days(30 + index * 4)),
    otherLikes: isThin ? 0 : index ? 5 + ((index * 37) % 90) : 2860,
  }
})
