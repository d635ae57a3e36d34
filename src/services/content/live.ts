import type { LivePlayerStatus } from '@/common/enums/live'

import { type Answer, get } from '../client'

export interface LiveRoom {
  roomid: number
  name: string
  liveStatus: LivePlayerStatus
  /** In seconds, as is the end. */
  startTime: number
  endTime: number
  goods?: { name: string; coverImg: string }[] | null
}

export const getLivePlayers = (): Answer<{ roomInfo?: LiveRoom[] | null } | null> =>
  get('/api/miniprogram/live_players')

export const getLiveReplay = (): Answer => get('/api/miniprogram/live_replay')
