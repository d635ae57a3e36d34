import { ago, days, hours, minutes } from '../../clock'
import { addRemark } from '../../content/records/comments'
import { publishedNotes } from '../../content/records/notes'
import { memberIds } from '../../member/memberIds'
import { pictureOf } from '../../pictures/addresses'
import { type Message, sendMessage } from './messages'

const { linXia, guBei, creator, thin, long, guideWithCard } = memberIds

function seed(age: number, message: Omit<Message, 'id' | 'sentAt' | 'memberId'>) {
  sendMessage({ memberId: linXia, isRead: age > days(2), ...message }, ago(age))
}

const photo = (things: string) => pictureOf('photo', { things, width: 240, height: 240 })
const topic = (id: number) => ({ type: 'topic', params: { id } })

seed(hours(3), {
  type: 'MARKETING',
  title: '会员日双倍积分',
  text: '每月 18 日，消费积双倍积分。',
})
seed(hours(26), {
  type: 'MARKETING',
  title: '屋顶音乐会开票了',
  text: '早鸟票数量有限，先到先得。',
  picture: photo('🎸'),
  link: topic(104),
})
seed(days(2.5), {
  type: 'MARKETING',
  title: '春日上新：三十个品牌的新品同日到店，会员提前一天试穿试用，还有花艺课和手冲咖啡等你来',
  text: '本周五至周日，L1 中庭变身花园，每天下午两点有花艺师现场教学，作品可以带回家。周六上午的手冲咖啡课还剩几个位子，出示会员码就能报名。三天内在任意两家店消费，到服务台可以换一盆春天的小绿植，送完为止。',
  picture: photo('🌷'),
  link: topic(101),
})
for (let week = 1; week <= 40; week++)
  seed(days(7 * week), {
    type: 'MARKETING',
    title: `澜枫周报 第 ${41 - week} 期`,
    text: '本周的新店与好价。',
  })

seed(hours(20), { type: 'VOICE', title: '您的包裹已发出' })
seed(days(4), { type: 'VOICE', title: '停车缴费成功', text: '浙A12345 已缴费，请在 15 分钟内离场。' })
seed(minutes(25), { type: 'THIRD_SERVICE', title: '客服小枫', text: '您遗失的雨伞已送到 L1 服务台。' })
seed(minutes(2), {
  type: 'ACTIVATION',
  text: '签到奖励已到账，去看看您的积分吧。',
  link: { type: 'service.myPoint', params: {} },
})
seed(days(6), { type: 'DREAMSERVICE', title: '婴儿车已为您留好', text: '凭会员码到 L1 服务台领取。' })

const ownNotes = publishedNotes().filter(({ authorId }) => authorId === linXia)
const noteAt = (index: number) => ownNotes[index % ownNotes.length]!.id

/** The comment stands under its note too; one that `answers` is a reply to the author's own. */
function seedComment(age: number, senderId: number, noteId: number, text: string, answers?: string) {
  const answered = answers
    ? addRemark({ noteId, authorId: linXia, text: answers }, ago(age + hours(1)))
    : undefined
  addRemark({ noteId, authorId: senderId, text, commentId: answered?.id }, ago(age))
  seed(age, { type: 'COMMENT', senderId, noteId, text, answers })
}

seedComment(minutes(40), guBei, noteAt(0), '照着做了，真的多开了好几天！')
seedComment(
  hours(5),
  long,
  noteAt(2),
  '上周末特意去了一趟，傍晚的光线确实好看，就是位子不多，建议早一点去，再点一杯冰咖啡慢慢等。旁边一对老夫妻坐了一整个下午，走的时候把靠栏杆的位子让给了我，太幸福了。',
  '傍晚六点左右去最好，靠栏杆的那一排位子能看到整片晚霞，记得带件外套。',
)
seedComment(days(9), thin, noteAt(5), '好看')

const readers = [guBei, creator, long, thin, guideWithCard, 13, 14, 15, 16, 17, 18]
seed(minutes(15), { type: 'LIKED', senderId: guBei, noteId: noteAt(0) })
seed(minutes(16), { type: 'FAVORITES', senderId: guBei, noteId: noteAt(0) })
for (let index = 1; index <= 42; index++) {
  const type = index % 3 ? 'LIKED' : 'FAVORITES'
  seed(days(2 + index), { type, senderId: readers[index % readers.length], noteId: noteAt(index) })
}

// One of them has left and come back.
seed(hours(2), { type: 'FOLLOW', senderId: long })
seed(days(2.2), { type: 'FOLLOW', senderId: guBei })
seed(days(12), { type: 'FOLLOW', senderId: long })
