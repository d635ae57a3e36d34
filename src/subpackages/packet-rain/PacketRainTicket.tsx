import { useRef, useState } from 'react'
import { View } from 'react-native'

import { ActivityStatus } from '@/common/enums/campaign'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { appRouter } from '@/platform/navigation/appRouter'
import { useIsPageShown, usePageEvents } from '@/platform/navigation/PageHost'
import type { LotteryDrawResult } from '@/services/games/lottery'
import { getImageUrlByGlobal } from '@/store/theme'

import { PlayAgain } from './PlayAgain'
import { Rain } from './Rain'
import { ReadyCount } from './ReadyCount'
import { RewardWindow } from './RewardWindow'

type PacketRainStatus = 'ready' | 'raining' | 'over' | 'closed'

interface Props {
  executeStatus: ActivityStatus | null
  availableTimes: number
  /** Of this play's draw, once it has been answered. */
  reward?: LotteryDrawResult
  /** The draw is still under way. */
  isDrawing: boolean
  /** The draw. */
  onStart: () => void
  onAgain: () => void
}

function obstacleOf(executeStatus: ActivityStatus | null, availableTimes: number) {
  if (executeStatus === ActivityStatus.NotStarted)
    return { picture: 'packet-rain/not-started.png', alt: '活动未开始' }
  if (executeStatus === ActivityStatus.Complete)
    return { picture: 'packet-rain/ended.png', alt: '活动已结束' }
  const isUsedUp = executeStatus === ActivityStatus.Started && availableTimes <= 0
  return isUsedUp ? { picture: 'packet-rain/no-chances.png', alt: '抽奖次数已用完' } : undefined
}

/** One play after the other: a count, the rain, and its reward. Whether there is one is judged until the rain begins. */
export function PacketRainTicket({
  executeStatus,
  availableTimes,
  reward,
  isDrawing,
  onStart,
  onAgain,
}: Props) {
  const look = useLook()
  const canPlay = executeStatus === ActivityStatus.Started && availableTimes > 0
  const [status, setStatus] = useState<PacketRainStatus>('ready')
  const [area, setArea] = useState({ width: 375, height: 555 })
  const isShown = useIsPageShown()
  const shouldShowRewardOnShow = useRef(false)
  // There is no reward, or the member has seen it.
  const isDone = status === 'closed' || (status === 'over' && !reward && !isDrawing)
  useLoadingIndicator(status === 'over' && isDrawing)
  const obstacle = (status === 'ready' || isDone) && obstacleOf(executeStatus, availableTimes)

  usePageEvents({
    show() {
      if (shouldShowRewardOnShow.current) setStatus('over')
      shouldShowRewardOnShow.current = false
    },
  })

  function lookAt(url: string) {
    setStatus('closed')
    shouldShowRewardOnShow.current = true
    appRouter.navigateTo({ url })
  }

  function playAgain() {
    onAgain()
    setStatus('ready')
  }

  return (
    <View
      style={look.area}
      // A covered page measures nothing on the web.
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setArea(layout)}
    >
      {obstacle && (
        <ImagePlus
          src={getImageUrlByGlobal(obstacle.picture)}
          alt={obstacle.alt}
          mode="widthFix"
          style={look.obstacle}
        />
      )}
      {/* No rain may begin behind the login page. */}
      {status === 'ready' && canPlay && isShown && <ReadyCount onEnd={() => setStatus('raining')} />}
      {status === 'raining' && (
        <Rain area={area} onDraw={() => availableTimes > 0 && onStart()} onEnd={() => setStatus('over')} />
      )}
      {isDone && !obstacle && <PlayAgain hasWon={!!reward} onAgain={playAgain} />}
      {status === 'over' && reward && (
        <RewardWindow
          reward={reward}
          onClose={() => setStatus('closed')}
          onAgain={playAgain}
          onLookAt={lookAt}
        />
      )}
    </View>
  )
}

const useLook = createLook({
  area: { flex: 1, overflow: 'hidden' },
  obstacle: { width: 750, marginVertical: 'auto' },
})
