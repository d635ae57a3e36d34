import { type SentId, withId } from '../../ids'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'

/** What notes are about. */
export interface Topic {
  id: number
  name: string
  description?: string
  picture?: string
}

export const topicIds = {
  coffee: 601,
  outfits: 602,
  flowers: 603,
  family: 604,
  food: 605,
  weekend: 606,
  thin: 607,
  long: 608,
}

const topic = (id: number, name: string, things: string, description: string): Topic => ({
  id,
  name,
  description,
  picture: pictureOf('photo', { things, width: 400, height: 400 }),
})

const laterRows: [name: string, things: string][] = [
  ['深夜食堂', '🍢🍺'],
  ['甜品研究所', '🍮🍩'],
  ['一人食', '🍱🥢'],
  ['夏日冰饮', '🍧🍹'],
  ['开箱时刻', '📦🎁'],
  ['桌面好物', '🎧💻'],
  ['我的化妆包', '💄👝'],
  ['球鞋日记', '👟🏀'],
  ['带毛孩子逛街', '🐶🐱'],
  ['本月书单', '📚🔖'],
  ['散场之后', '🎬🍿'],
  ['屋顶看日落', '🌇🥂'],
  ['手作时光', '🧶🎨'],
  ['下班去运动', '🏸🏓'],
]

/** Nobody in the sample mall has written on these yet. */
export const laterTopics = laterRows.map(([name, things], index) =>
  topic(topicIds.long + 1 + index, name, things, `说说你的「${name}」。`),
)

export const topics: Topic[] = [
  topic(topicIds.coffee, '咖啡地图', '☕🥐', '把商场里的每一杯都喝一遍。'),
  topic(topicIds.outfits, '今日穿搭', '👗👜', '试衣间里的好主意。'),
  topic(topicIds.flowers, '把春天带回家', '💐🌷', '一束花，一支香，一个角落。'),
  topic(topicIds.family, '遛娃好去处', '🧸🎠', '孩子玩得尽兴，大人也能坐下。'),
  topic(topicIds.food, '澜枫吃什么', '🍜🍣', '从 B1 吃到 L5。'),
  topic(topicIds.weekend, '城市周末', '🎸⛺', '不出城，也能过好两天。'),
  { id: topicIds.thin, name: '随手拍' },
  topic(
    topicIds.long,
    '我和澜枫广场一起走过的十年里最想再过一次的那个下午',
    '📷🎂',
    '写下你在这里遇见的人、吃过的饭和舍不得丢的小票。也许是第一次约会时看的那场电影，也许是孩子学会走路的那条走廊，也许只是一个下雨的傍晚，陌生人分给你的半把伞。老照片、旧会员卡、停业小店的招牌，都可以晒出来。我们会挑一百个故事，印成一本小书，放在云起书店的窗边，送给每一位写故事的人。',
  ),
  ...laterTopics,
]

export const topicById = (id: SentId) => withId(topics, id) ?? refuse(404, '话题不存在', 404)
