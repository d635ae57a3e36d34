import { ago, days, hours, minutes, type Moment } from '../../clock'
import { countFrom } from '../../ids'
import { memberIds } from '../../member/memberIds'
import { pictureOf } from '../../pictures/addresses'

export interface Feedback {
  id: number
  memberId: number
  type?: string
  content: string
  pictures?: string[]
  sentAt: Moment
  /** The member sees it from its moment on. */
  reply?: { text: string; at: Moment }
}

export const feedbackTypes = [
  { id: 1, name: '商场服务', details: ['服务态度', '环境卫生', '停车', '设施故障'] },
  { id: 2, name: '商品订单', details: ['商品质量', '配送', '退换货'] },
  { id: 3, name: '会员权益', details: ['积分', '优惠券'] },
  { id: 4, name: '其他', details: [] },
]

const feedbacks: Feedback[] = []
const nextId = countFrom(1)

function keep(feedback: Omit<Feedback, 'id'>) {
  const id = nextId()
  feedbacks.push({ ...feedback, id })
  return id
}

export const fileFeedback = (feedback: Omit<Feedback, 'id' | 'sentAt' | 'reply'>) =>
  keep({
    ...feedback,
    sentAt: Date.now(),
    reply: { text: '感谢您的反馈，我们已转交相关同事跟进。', at: Date.now() + minutes(2) },
  })

/** The latest first. */
export const feedbacksOf = (memberId: number) =>
  feedbacks.filter((each) => each.memberId === memberId).sort((one, other) => other.sentAt - one.sentAt)

function seed(age: number, type: string | undefined, content: string, reply?: string, things?: string[]) {
  const sentAt = ago(days(age))
  keep({
    memberId: memberIds.linXia,
    type,
    content,
    sentAt,
    pictures: things?.map((thing) => pictureOf('photo', { things: thing, width: 600, height: 600 })),
    reply: reply ? { text: reply, at: sentAt + hours(5) } : undefined,
  })
}

seed(
  2,
  'COMPLAIN',
  'B2 停车场 C 区的指示灯不亮，找车位绕了两圈。',
  '很抱歉给您带来不便，指示灯已于今天下午修好。',
  ['🚗', '💡', '🅿️'],
)
seed(
  1,
  'SUGGEST',
  '希望 L4 亲子乐园旁边能多放几张长椅，周末陪孩子的家长很多，常常只能站着等。另外母婴室门口的灯有点暗，晚上推车进去不太方便。还有一个小建议：能不能在扶梯口放一个儿童身高的垃圾桶？孩子每次都想自己扔冰淇淋纸，够不着。谢谢你们，其他都很好，保洁阿姨特别亲切。',
)
seed(5, 'PRAISE', '服务台的同事帮我找回了雨伞，非常感谢！', '谢谢您的肯定，我们已转告这位同事。', ['🌂'])
seed(8, 'SUGGEST', '中庭可以多办一些周末市集。', '下个月起，每个周末都有市集，欢迎来逛。')
seed(11, 'MESSAGE', '请问国庆期间几点闭店？', '国庆期间营业至 22:30。')
seed(14, '会员权益', '上周的小票没有积上分。', '积分已为您补上，请查收。')
seed(17, undefined, '很好')
for (let month = 1; month <= 16; month++)
  seed(30 * month, 'MESSAGE', `想预约第 ${17 - month} 期会员沙龙的名额。`, '已为您登记，届时会短信通知。')
