import { activities } from '../../../activities/records/activities'
import { goodsById, goodsIdOf, products } from '../../../goods/records/goods'
import { pictureOf } from '../../../pictures/addresses'
import type { Room } from '../../../pictures/rooms'
import { groupIds } from '../../../promotions/records/groupBuying'
import { priceOf } from '../../../promotions/records/priceOf'
import { subsites } from '../../subsite'
import { block, link, nowhere, pageDocument } from '../designer/document'
import { productLink } from '../parts/links'
import { innerWidth, margins } from '../parts/margins'
import { banner, poster } from '../parts/pictured'
import { sectionTitle } from '../parts/sectionTitle'

interface Topic {
  id: number
  name: string
  line: string
  things: string
  room: Room
  /** The colour of the page below its picture. */
  background: string
  /** Each bears the name of an activity or a product and leads to it; with a group, to that group. */
  shelves: { title: string; goods: [thing: string, name: string, place: string, groupId?: number][] }[]
  /** A film plays below the picture. */
  hasFilm?: boolean
  /** The topic that it leads to. */
  next: number
  /** The malls that it is for. */
  subsiteIds: number[]
}

const everywhere = subsites.map(({ id }) => id)

export const topics: Topic[] = [
  {
    id: 101,
    name: '春日焕新季',
    line: '把春天带回家',
    things: '💐🧴🕯️',
    room: 'peach',
    background: '#fdf3ee',
    shelves: [
      {
        title: '花与香',
        goods: [
          ['🌷', '郁金香花束', '花间集 L1'],
          ['🕯️', '白茶香薰', '青禾 L2'],
          ['🧴', '晨露身体乳', 'MUSE L1'],
          ['🪴', '桌上绿植', '木色 L3'],
        ],
      },
      {
        title: '换季衣橱',
        goods: [
          ['🧥', '轻薄风衣', 'NOVA L2'],
          ['👗', '湖蓝连衣裙', 'LINEA L2'],
        ],
      },
    ],
    next: 102,
    subsiteIds: everywhere,
  },
  {
    id: 102,
    name: '咖啡地图',
    line: '会员每周三 第二杯半价',
    things: '☕🥐🍪',
    room: 'cream',
    background: '#faf5ec',
    shelves: [
      {
        title: '今日推荐',
        goods: [
          ['☕', '手冲耶加雪菲', '澜屿咖啡 L1'],
          ['🧋', '乌龙珍珠奶茶', '青禾 L2'],
          ['🍰', '草莓奶油蛋糕', '小野家 L3'],
          ['🥐', '黄油可颂', '澜屿咖啡 L1'],
        ],
      },
    ],
    next: 104,
    subsiteIds: everywhere,
  },
  {
    id: 103,
    name: '小小世界',
    line: '周末工坊 开放预约',
    things: '🧸🪁🚂',
    room: 'lilac',
    background: '#f6f2fb',
    shelves: [
      {
        title: '一起玩',
        goods: [
          ['🎨', '颜料工坊', 'L3 小象乐园'],
          ['🧁', '小小烘焙师', 'L3 小野家'],
          ['🧩', '积木搭建赛', 'L3 小象乐园'],
          ['📚', '绘本故事会', 'L3 云起书店'],
        ],
      },
    ],
    next: 101,
    subsiteIds: [1, 3],
  },
  {
    id: 104,
    name: '城市周末',
    line: '市集 音乐 手作',
    things: '🎪🎸🎨',
    room: 'mist',
    background: '#eef6f6',
    shelves: [
      {
        title: '这个周末',
        goods: [
          ['🎸', '屋顶音乐会', 'L5 屋顶花园'],
          ['👟', '滨江晨跑团', '南广场'],
          ['🧺', '手作市集', 'L1 中庭'],
          ['📷', '城市影像展', 'L5 艺廊'],
        ],
      },
    ],
    hasFilm: true,
    next: 103,
    subsiteIds: everywhere,
  },
  {
    id: 110,
    name: '今日好价',
    line: '秒杀 拼团 预售 一次逛完',
    things: '🌹🍯👟',
    room: 'peach',
    background: '#fdf3ee',
    shelves: [
      {
        title: '今日直降',
        goods: [
          ['🕶️', '偏光太阳镜', '立减 100 元'],
          ['🧸', '绒毛小熊', '专柜价 129 元'],
        ],
      },
      {
        title: '秒杀与预售',
        goods: [
          ['🌹', '红玫瑰礼盒', '秒杀中'],
          ['🎮', '无线游戏手柄', '即将秒杀'],
          ['👟', '城市限定球鞋', '限量预约'],
          ['🍶', '十五年陈酿黄酒', '预约后抢购'],
          ['🦀', '阳澄湖大闸蟹 8 只', '全款预售'],
          ['☕🌸', '樱花限定咖啡杯', '即将开售'],
        ],
      },
      {
        title: '一起拼',
        goods: [
          ['🍯', '东北椴树蜜 500g', '顾北邀你参团', groupIds.open],
          ['🥚', '散养土鸡蛋 30 枚', '三人成团'],
          ['🥩', '原切西冷牛排 2 片', '新客专享'],
          ['🫖', '双人下午茶券', '两人成团'],
        ],
      },
      {
        title: '好物与好券',
        goods: [
          ['👚', '长绒棉圆领上衣', '三色三码'],
          ['🍒', '智利车厘子', '每公斤'],
          ['🥐', '咖啡可颂早餐组', '组合更划算'],
          ['🧴', '法国修护精华 50ml', '跨境直邮'],
          ['🎟️', '100 元全场代金券', '抵 100 元'],
          ['🧧', '周末逛街券包', '一包三张'],
        ],
      },
    ],
    next: 101,
    subsiteIds: [1],
  },
]

/** The line and the link of a tile. Goods begin with what they cost. */
function tileOf(name: string, place: string, groupId?: number) {
  const named = (each: { name: string }) => each.name === name
  const activity = activities.find(named)
  if (activity) return { line: place, operator: link('member.mallActivityDetail', { id: activity.id }) }
  const { id } = products.find(named)!
  const { value } = priceOf(goodsById(goodsIdOf(id)), { way: 'group' })
  return { line: `¥${value} ${place}`, operator: productLink(id, groupId) }
}

export function topicPage({ id, name, line, things, room, background, shelves, hasFilm, next }: Topic) {
  const following = topics.find((topic) => topic.id === next)!
  const rows = { marginImage: 14, borderRadiusImage: 16 }
  const style = { backgroundColor: 'transparent', ...margins }
  const film = block('video', {
    video: {
      videoId: `topic-${id}`,
      src: '/pictures/films/mall.mp4',
      poster: pictureOf('banner', { title: name, line, things, room, width: 640, height: 360 }),
      autoplay: true,
      progress: false,
    },
    style: { ...margins, paddingTop: 32 },
  })
  return pageDocument({
    background,
    share: { title: `${name}，${line}` },
    blocks: [
      block('imageAd', {
        mode: 3,
        entities: [banner({ title: name, line, things, room }, nowhere, { width: 750, height: 520 })],
      }),
      ...(hasFilm ? [film] : []),
      ...shelves.flatMap(({ title, goods }) => [
        sectionTitle(title),
        block('showcase', {
          ...rows,
          mode: 6,
          style,
          entities: goods.map(([things, item, place, groupId]) => {
            const { line, operator } = tileOf(item, place, groupId)
            return poster({ title: item, line, things, room }, operator, { width: 336, height: 336 })
          }),
        }),
      ]),
      sectionTitle('接着逛', link('topic', { id: next })),
      block('showcase', {
        ...rows,
        mode: 5,
        style: { ...style, paddingBottom: 48 },
        entities: [
          poster(
            {
              title: following.name,
              line: following.line,
              things: following.shelves[0]!.goods[0]![0],
              room: 'green',
            },
            link('topic', { id: next }),
            { width: innerWidth, height: 200 },
          ),
        ],
      }),
    ],
  })
}
