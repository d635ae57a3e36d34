import { ago, days, hours, type Moment } from '../../clock'
import { countFrom } from '../../ids'
import { memberIds } from '../../member/memberIds'

export interface Message {
  id: number
  memberId: number
  /** As the app names it: "MARKETING", "LIKED" … */
  type: string
  title: string
  text?: string
  sentAt: Moment
  isRead?: boolean
}

const messages: Message[] = []
const nextId = countFrom(1)

export function sendMessage(message: Omit<Message, 'id' | 'sentAt'>, sentAt = Date.now()) {
  messages.push({ ...message, id: nextId(), sentAt })
}

/** The latest first. */
export const messagesOf = (memberId: number) =>
  messages.filter((message) => message.memberId === memberId).sort((one, other) => other.sentAt - one.sentAt)

const memberId = memberIds.linXia

sendMessage(
  { memberId, type: 'MARKETING', title: '会员日双倍积分', text: '每月 8 日、18 日、28 日，消费积双倍积分。' },
  ago(hours(3)),
)
sendMessage(
  { memberId, type: 'MARKETING', title: '屋顶音乐会开票了', text: '早鸟票数量有限，先到先得。' },
  ago(days(1)),
)
sendMessage({ memberId, type: 'VOICE', title: '您的包裹已发出' }, ago(hours(20)))
