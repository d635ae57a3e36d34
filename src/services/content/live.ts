import type { LivePlayerStatus } from '@/common/enums/live'

import { type Answer, get } from '../client'

export interface LiveRoom {
  roomid: number
  name: string | null
  liveStatus: LivePlayerStatus | null
  /** In seconds, as is the end. */
  startTime: number | null
  endTime: number | null
  goods?: { name: string | null; coverImg: string | null }[] | null
}

export const getLivePlayers = (): Answer<{ roomInfo?: LiveRoom[] | null } | null> =>
  get('/api/miniprogram/live_players')

export const getLiveReplay = (): Answer => get('/api/miniprogram/live_replay')
