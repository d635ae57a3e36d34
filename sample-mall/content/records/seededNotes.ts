import { ago, hours } from '../../clock'
import { memberIds } from '../../member/memberIds'
import { pictureOf } from '../../pictures/addresses'
import { split } from '../../pictures/rooms'
import type { Note } from './note'
import { stories, type Story } from './stories'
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

const shapes = [
  { width: 600, height: 800 },
  { width: 600, height: 600 },
  { width: 800, height: 600 },
  { width: 600, height: 750 },
]

const plaza = {
  name: '杭州澜枫广场',
  address: '文三路 398 号',
  districtAdCode: '330106',
  latitude: 30.2741,
  longitude: 120.1266,
}

function pictureNote(story: Story, index: number): Note {
  const { by, topicId, merchantId, productId, isElsewhere, pictures } = story
  const [title, things, text] = pictures
  return {
    id: noteIds.pictures + index,
    authorId: by,
    subsiteId: 1,
    title,
    text,
    pictures: [things, ...split(things).slice(1)].map((shown, position) => {
      // The third picture has another shape than the cover.
      const shape = shapes[(index + (position === 2 ? 2 : 0)) % shapes.length]!
      return { url: pictureOf('photo', { things: shown, ...shape }), ...shape }
    }),
    place: isElsewhere ? undefined : plaza,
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

function videoNote(story: Story, index: number): Note {
  const [title, things, text] = story.film
  const shape = { width: 540, height: 720 }
  const cover = pictureOf('photo', { things, room: index % 2 ? 'night' : 'green', ...shape })
  return {
    ...pictureNote(story, index),
    id: noteIds.video + index,
    title,
    text,
    pictures: [{ url: cover, ...shape }],
    video: index % 3 === 1 ? films.short : films.mall,
    createdAt: ago(hours(60 + index * 19)),
    otherLikes: 7 + ((index * 53) % 300),
  }
}

const wholeDay = `十点整，保安大哥拉开玻璃门，我是第二个进去的，第一个是来上班的花艺师。

【B1】先垫肚子。巷口面馆的早市有豆浆，甜的，两块五。鲜里集市门口的试吃台今天是橙子，吃了三瓣，不好意思，买了六个。

【L1】澜屿咖啡，手冲耶加雪菲。咖啡师阿澜说放凉一点更好喝，我等了，确实。十点那炉可颂还是热的，壳掉了一身。

【L2】青禾的乌龙珍珠奶茶，三分糖就够。旁边的大姐教我先喝茶再嚼珍珠，说这样才对得起茶师傅。

【L3】小野家，草莓奶油蛋糕。奶油很轻，草莓是酸的，两个加在一起刚刚好。又打包了一个焦糖布丁，没能活着走出三楼。

【L4】书店里的热红茶，不算惊艳，但是有靠窗的位子，有没人打扰的一个小时。胃需要休息，我也是。

【L5】露台店的冰咖啡，配日落。到这里我已经喝了四杯有咖啡因的东西，看夕阳都是双份的。晚上八点，鮨月收尾的那一小盅茶碗蒸，算甜品吗？我说算。

总结一下：只喝一杯，选一楼的手冲；只吃一样，选三楼的草莓蛋糕；带爸妈来，直接上五楼。花费 263 元，走了一万四千步，晚上十点和保安大哥说了再见，凌晨三点还没睡着。

下一篇写面包。让我先缓两天。`

export const seededNotes: Note[] = [
  ...stories.map(pictureNote),
  ...stories.map(videoNote),
  {
    ...pictureNote({ ...stories[0]!, by: memberIds.thin, pictures: ['咖啡', '☕', ''] }, 3),
    id: noteIds.thin,
    text: undefined,
    topicIds: [],
    place: undefined,
    merchantId: undefined,
    productIds: [],
    otherLikes: 0,
  },
  {
    ...pictureNote(
      {
        ...stories[0]!,
        by: memberIds.long,
        pictures: [
          '从早上十点开门一直逛到晚上十点打烊，我把澜枫广场六层楼的咖啡和甜品全都替你们尝了一遍',
          '☕🍰🧁',
          wholeDay,
        ],
      },
      4,
    ),
    id: noteIds.long,
    productIds: [2001, 2021, 2301, 2221, 1099],
    topicIds: [topicIds.coffee, topicIds.food, topicIds.weekend, topicIds.long],
  },
]
