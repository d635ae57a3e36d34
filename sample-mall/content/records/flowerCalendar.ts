import { ago, days, type Moment } from '../../clock'
import { memberIds } from '../../member/memberIds'
import { pictureOf } from '../../pictures/addresses'
import type { Note } from './note'
import { topicIds } from './topics'

const FIRST_ID = 7401
const FLORIST_ID = 17
const FLOWER_SHOP_ID = 103

/** Each is written "occasion thing flower text". */
const solarTerms = `
立春 🌸 早樱 枝条底部剪一个十字再泡水，花苞会一朵一朵慢慢打开。
雨水 🪻 风信子 整个屋子都是香的，晚上记得放到客厅去，不然睡不着。
惊蛰 🌷 郁金香 水只放两指深，放在凉快的地方，杆子就不会软。
春分 🌸 晚樱 落下来的花瓣别扫，铺在桌上能多看一天。
清明 🌼 小雏菊 下雨天买的，三块钱一把，放在洗手台上，每次洗手都高兴。
谷雨 🌹 玫瑰 先醒花半天，外面两片硬的花瓣摘掉，里面的才漂亮。
立夏 🌿 尤加利 不开花也好看。干了以后还能再挂一整年。
小满 🌾 麦穗 朋友从老家带来的。不用水，插在陶罐里，像把田搬回了家。
芒种 🌺 木槿 每一朵只开一天，但是天天都有新的，早上起来先去看它。
夏至 🪷 荷花 花苞买回来不肯开，用手轻轻把外面几瓣翻下来，第二天就开了。
小暑 🌻 向日葵 它很能喝水，早晚都看一眼瓶子。花头重，配高一点的花瓶。
大暑 🌿 薄荷 剪几枝插着，谁来了就摘两片叶子，泡水给他喝。
立秋 🌺 扶桑 还热着呢，颜色也热热闹闹的，放在门口迎客。
处暑 🌻 小向日葵 最后一批了，花头只有掌心大，三枝一瓶正好。
白露 🌼 洋甘菊 早上剪的，叶子上真的有露水。
秋分 🌾 芦苇 路上捡的，喷一点发胶就不掉毛，别笑，真的管用。
寒露 🌼 野菊 路边开了一大片，只剪三枝。插得乱一点，反而好看。
霜降 🍁 枫叶 不用水也行，就这样放着，颜色会越来越深。
立冬 🍂 落叶枝 小侄女在公园挑的，说这一枝最像火。
小雪 🌹 红玫瑰 外面灰蒙蒙的，家里总要有一点红。
大雪 🌲 松枝 一股山里的味道，暖气一开更明显。
冬至 🎍 青竹 配一碗汤圆拍照，年味提前了一个月。
小寒 🪻 水培风信子 球根别碰到水，留一条缝，根自己会找过去。
大寒 🌸 红梅 一年里的最后一瓶。再过半个月，又是立春了。`

const months = `
一月 🌹 红玫瑰 过年送长辈，十一枝配一点松枝，喜庆又不俗。
二月 🌷 郁金香 云南第一批到店，花苞紧，回家能看它从头开到尾。
三月 🌸 樱花 只卖两个星期，枝条长，请坐地铁的朋友避开早高峰。
四月 🌼 小雏菊 野餐的最佳搭档，一把刚好塞进篮子的角落。
五月 💐 母亲节花束 不知道选什么就说妈妈喜欢的颜色，剩下的交给我们。
六月 🪷 荷花 清早六点从塘里剪的，下午就不新鲜了，请上午来。
七月 🌻 向日葵 毕业季，合照里最显眼的那一束。
八月 🌺 扶桑 天热，花也怕晒，我们把花桶都搬到了冷气口。
九月 🌻 向日葵 送老师的，包装纸上可以写名字。
十月 🌾 芦苇 干花从这个月开始做，周三晚上有课，自带瓶子就行。
十一月 🍁 枫叶 店里换上秋天了，路过进来闻一闻也好。
十二月 🎄 松枝花环 自己动手做一个，挂在门上过完整个冬天。`

type Row = [authorId: number, createdAt: Moment, title: string, things: string, text?: string]

const YEAR = days(365.25)

/** When this day of the year came round last, a month ago at least. */
function lastTime(dayOfYear: number) {
  const latest = ago(days(30 + dayOfYear))
  return latest - (latest % YEAR) + days(dayOfYear)
}

/** One note at a time through the year. */
function series(authorId: number, firstDay: number, rows: string, link: string, beside: string) {
  const lines = rows.trim().split('\n')
  return lines.map((line, index): Row => {
    const [occasion = '', thing = '', flower = '', text] = line.split(' ')
    const createdAt = lastTime(firstDay + (index * 365) / lines.length)
    return [authorId, createdAt, occasion + link + flower, thing + beside, text]
  })
}

const rows: Row[] = [
  [
    memberIds.linXia,
    ago(days(30)),
    '跟着二十四节气插了一整年的花，这是我留下的每一只瓶子和每一条养花心得',
    '💐🏺',
    '瓶子不用多，一高一矮就够。剪刀要快，水要勤换，花谢了就谢谢它，再去挑下一束。往下翻，每个节气都有一篇。',
  ],
  ...series(memberIds.linXia, 36, solarTerms, '，插一瓶', '🏺'),
  ...series(FLORIST_ID, 4, months, '花单：', '🎀'),
  [memberIds.thin, ago(days(400)), '花', '🌷'],
  [memberIds.linXia, ago(days(404)), '叶', '🍃'],
]

/** Older notes, enough for a third page of one topic, of its ranking and of 林夏's analysis. The last two are thin. */
export const flowerCalendar = rows.map(([authorId, createdAt, title, things, text], index): Note => {
  const isThin = index >= rows.length - 2
  const shape = { width: 600, height: index % 3 ? 750 : 600 }
  return {
    id: FIRST_ID + index,
    authorId,
    subsiteId: 1,
    title,
    text,
    pictures: [{ url: pictureOf('photo', { things, ...shape }), ...shape }],
    topicIds: [topicIds.flowers],
    merchantId: isThin ? undefined : FLOWER_SHOP_ID,
    productIds: [],
    status: 'published',
    createdAt,
    otherLikes: isThin ? 0 : index ? 5 + ((index * 37) % 90) : 2860,
  }
})
