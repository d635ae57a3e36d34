import type { Moment } from '../../clock'
import { countFrom } from '../../ids'

export interface Message {
  id: number
  memberId: number
  /** As the app names it: "MARKETING", "LIKED" … */
  type: string
  title?: string
  text?: string
  picture?: string
  /** Where a tap on a notification leads. */
  link?: { type: string; params: object }
  /** The member who has commented, liked or followed. */
  senderId?: number
  noteId?: number
  /** The receiver's own comment, which this one answers. */
  answers?: string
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
