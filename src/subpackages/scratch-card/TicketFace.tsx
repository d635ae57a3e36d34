import { Pressable, Text } from 'react-native'

import { CardCollectionExecuteStatus } from '@/common/enums/cardCollection'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ENDED, type GameState, startsAtText } from '@/features/games/gameStatus'
import { todayIfDaily } from '@/features/games/useChances'
import type { LotteryTimes } from '@/services/games/lottery'
import { getImageUrlByGlobal } from '@/store/theme'

import { ScratchTicketStatus as Status } from './scratchTicketStatus'

export const SURFACE = { width: 638, height: 374 }

const plain = 'scratch-card/scratch-ticket-normal.png'
const start = 'scratch-card/scratch-ticket-start.png'

/** A face with a label has its words in its picture. */
const faces: Record<Status, { picture: string; label?: string }> = {
  [Status.NotStarted]: { picture: plain },
  [Status.Pending]: { picture: start, label: '开始刮奖' },
  [Status.ShareAvailable]: { picture: 'scratch-card/scratch-ticket-share.png', label: '分享得刮奖机会' },
  [Status.PointExchangeAvailable]: { picture: start, label: '用积分刮奖' },
  [Status.UseUp]: { picture: plain },
}

interface Props {
  status: Status
  activity: GameState
  chances: LotteryTimes
  onPress?: () => unknown
}

function textOf({ status, activity, chances }: Props) {
  if (status === Status.UseUp) return `${todayIfDaily(chances)}刮奖次数已用完~`
  if (status !== Status.NotStarted) return undefined
  return activity.executeStatus === CardCollectionExecuteStatus.NotStarted
    ? startsAtText(activity.startTime)
    : ENDED
}

/** Says what the member can do now. */
export function TicketFace(props: Props) {
  const look = useLook()
  const { status, onPress } = props
  const { picture, label } = faces[status]
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={!onPress}
      style={look.face}
      onPress={() => void onPress?.()}
    >
      <BackgroundImage src={getImageUrlByGlobal(picture)} resizeMode="stretch" />
      <Text style={look.text}>{textOf(props)}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  face: { ...SURFACE, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 30, fontWeight: 500, textAlign: 'center', color: '#fff' },
})
