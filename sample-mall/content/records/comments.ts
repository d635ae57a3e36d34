import { hours, minutes, type Moment } from '../../clock'
import { countFrom, type SentId, withId } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { guides } from '../../merchants/records/guides'
import { refuse } from '../../wire'
import { noteIds, seededNotes } from './seededNotes'

/** A comment on a note, or a reply under a comment. */
export interface Remark {
  id: number
  noteId: number
  authorId: number
  text: string
  createdAt: Moment
  /** A reply has the comment that it stands under. */
  commentId?: number
  /** Whose reply it answers. */
  answeredId?: number
}

let remarks: Remark[] = []
const nextId = countFrom(76_001)

export function addRemark(written: Omit<Remark, 'id' | 'createdAt'>, createdAt = Date.now()) {
  const remark = { ...written, id: nextId(), createdAt }
  remarks.push(remark)
  return remark
}

export const remarkById = (id: SentId) => withId(remarks, id) ?? refuse(404, '评论不存在或已删除', 404)

/** A comment takes its replies along. */
export function removeRemark(id: number) {
  remarks = remarks.filter((remark) => remark.id !== id && remark.commentId !== id)
}

const latestFirst = (one: Remark, other: Remark) => other.createdAt - one.createdAt || other.id - one.id

export const commentsOn = (noteId: number) =>
  remarks.filter((remark) => remark.noteId === noteId && remark.commentId === undefined).sort(latestFirst)

export const repliesTo = (id: number) => remarks.filter(({ commentId }) => commentId === id).sort(latestFirst)

/** With the replies. */
export const commentCountOf = (noteId: number) => remarks.filter((remark) => remark.noteId === noteId).length

const { linXia, guBei, suXiaoman, creator, thin, long } = memberIds
const readers = [guBei, creator, linXia, long, thin, suXiaoman, 14, 16, 17, 81, 83]

/** The latest first. The author of the note and the readers reply to a comment by turns. */
const talks: Record<number, [comment: string, ...replies: string[]][]> = {
  [noteIds.pictures]: [
    [
      '水温多少合适呀？我在家冲总是发苦',
      '浅烘用 92 度，深烘降到 88 度，就不苦了',
      '好嘞，晚上就试',
      '还苦的话再看研磨，比白砂糖粗一点点',
      '我也是，调粗了两格，真的好多了',
      '对，一次只改一样，才知道是谁的功劳',
      '家里没有温度计怎么办',
      '水开后掀盖等一分钟，差不多就是 92 度',
      '原来这么简单。闷蒸要多久呢',
      '30 秒，看粉层鼓起来再落下去',
      '我的豆子不鼓，是放太久了吗',
      '开封一个月以上就会这样，密封罐能多撑两周',
      '周六您在店里吗，想当面看一次',
      '在的，下午两点在吧台',
      '那我也去，带着我的手冲壶',
      '记得先领券，手冲那杯能减 15 元',
    ],
    ['放凉了真的像红茶，我以为是我的错觉', '不是错觉，是好豆子'],
    ['三分钟治愈一个星期一'],
    ['豆子是在店里买的吗', '是的，吧台左手边，帮您现磨', '磨了能放几天？', '一个星期内喝完最好'],
    [
      '喝了十几年速溶，上个月被同事拉去坐了一次吧台，看阿澜从磨豆子开始慢慢冲，中间还停下来让我们闻粉。那天下午什么正事也没干，就听他讲埃塞俄比亚的山和雨季。回家路上买了滤杯、滤纸和一把最便宜的壶，现在每天早起十五分钟，连闹钟都不讨厌了。谢谢你们。',
    ],
    ['好喝'],
    ['求一个壶的链接'],
    ['我女儿说粉层鼓起来的样子像小熊呼吸'],
    ['225 克是连闷蒸的水一起算吗'],
    ['拍得真有感觉，窗边那束光绝了'],
    ['柠檬味我没喝出来，但是确实不苦'],
    ['周三第二杯半价，约了'],
    ['坐吧台的话要预约吗'],
    ['刚按这个方法冲了一杯，老公以为我换了豆子'],
    ['滤纸要先用热水冲一下，不然有纸味'],
    ['我只配喝拿铁，路过点个赞'],
    ['这个杯子店里卖吗？紫色的好可爱'],
    ['看饿了，配个可颂刚好'],
    ['第三次画圈总是冲到边上去，手抖星人'],
    ['换成冰手冲怎么调比例呀'],
    ['一楼进门就闻到了，每次都被勾进去'],
    ['说得比我报的班还清楚'],
    ['收藏了，等我的磨豆机到货'],
    ['阿澜的手好稳'],
    ['沙发'],
  ],
  [noteIds.video]: [
    ['背景音乐是什么呀', '店里的黑胶，老许带来的', '好听，下次来问他要歌单', '他会讲半个小时，请留好时间'],
    ['看完立刻下楼买了一杯', '看见您了，蓝色外套'],
    ['早上的吧台原来这么安静'],
    ['小周的手机拍得不错嘛'],
    ['循环了五遍'],
    ['磨豆子的声音太解压了'],
    ['几点开门？想当第一个'],
    ['希望出一期拉花'],
    ['水流好细，怎么练的'],
    ['求完整版'],
    ['隔着屏幕闻到了'],
    ['第一'],
  ],
  [noteIds.over10000Likes]: [
    ['第四种太适合我了！请问里面的卫衣是多大码？', '卫衣 M，风衣不用加大，袖子够宽', '谢谢，周末就去试'],
    ['158 能穿吗，怕拖地'],
    ['第五种需要一点气场，我先从第一种开始'],
    ['同款上周入手，下雨天穿了一次，水珠一抖就掉'],
    ['卡其色和米色选哪个？在线等'],
    ['我妈看了图，把我那件拿走了'],
  ],
  [noteIds.ownOfLinXia]: [
    ['原来是水放太多了，难怪我的每次都软掉', '对，两指就够！我以前也是倒满'],
    ['第十天的那张好美，谢了也舍不得扔'],
  ],
  [noteIds.long]: [
    ['一口气看完了，像跟着你走了一天'],
    ['布丁没能活着走出三楼，哈哈哈哈'],
    ['四杯咖啡，凌晨三点，我懂'],
    ['等你的面包篇'],
  ],
  7004: [['四点那炉我抢到过，壳真的会响'], ['配拿铁蘸着吃，打开新世界']],
  7005: [['步态测试真的免费？', '免费，周末人多，工作日晚上去', '好的，谢谢'], ['颜色最后再看，做不到']],
  7006: [['收藏了，周六照着走一遍'], ['面可以剪短这个细节太重要了'], ['我家那个转了九圈']],
  7007: [['红糖糍粑一人一份都不够，同意'], ['微辣就够辣了，我是那个逞强的人']],
  7009: [['转圈的那条！店员也是这么跟我说的']],
  7011: [['话梅味，试喝的时候我也喝出来了', '您的舌头很灵']],
  7012: [['周三中午真的不用约，刚回来']],
  7014: [['“明年再说”，笑出声'], ['请问写字要加钱吗', '不用，十个字以内都免费']],
  7015: [['带来的都带走，点赞']],
  7019: [['湖面那两百片，看着都眼晕'], ['裱起来发一张呀']],
  7020: [['老板连我不吃葱都记得']],
}

for (const [id, talk] of Object.entries(talks)) {
  const note = withId(seededNotes, id)!
  const isOfTheShop = (reader: number) =>
    guides.some(({ memberId, merchantId }) => memberId === reader && merchantId === note.merchantId)
  const others = readers.filter((reader) => reader !== note.authorId && !isOfTheShop(reader))
  // Another reader is the first on each note.
  const readerAt = (place: number) => others[(note.id - noteIds.pictures + place) % others.length]!
  // They begin with the note, and the latest has had time for its replies.
  const span = Date.now() - hours(1) - note.createdAt
  talk.forEach(([text, ...replies], index) => {
    const createdAt = note.createdAt + span * (1 - index / talk.length)
    const comment = addRemark({ noteId: note.id, authorId: readerAt(index), text }, createdAt)
    replies.forEach((reply, place) => {
      const reader = readerAt(index + (Math.max(place - 1, 0) >> 1))
      const [authorId, answeredId] = place % 2 ? [reader, note.authorId] : [note.authorId, reader]
      const answer = { noteId: note.id, commentId: comment.id, authorId, text: reply }
      addRemark(
        { ...answer, answeredId: place ? answeredId : undefined },
        createdAt + minutes(3 * (place + 1)),
      )
    })
  })
}
