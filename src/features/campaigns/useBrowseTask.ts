import { useEffect, useReducer, useSyncExternalStore } from 'react'

import { isAppActive, onAppActive, onAppInactive } from '@/platform/appState'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { useStore } from '@/store/store'

import { browseTaskManager, getRemainingTime, type PageIdentity } from './browseTask'

const TICK = 333

/** Counts the member's stay while the page is in sight. Nothing unless the page is that of the current task. */
export function useBrowseTask({ goodsId, merchantId }: PageIdentity) {
  const isShown = useIsPageShown()
  // A logout ends the task, and the manager tells nobody of that.
  useStore((state) => state.member.entity?.id)
  const task = useSyncExternalStore(browseTaskManager.subscribe, () =>
    browseTaskManager.getIsInTargetPage({ goodsId, merchantId }) ? browseTaskManager.currentTask : undefined,
  )
  const token = task?.page.browseToken

  useEffect(() => {
    if (!isShown || token === undefined) return
    const resume = () => browseTaskManager.updateTaskStartTime({ goodsId, merchantId })
    const pause = () => browseTaskManager.stopTask({ goodsId, merchantId })
    const ends = [onAppActive(resume), onAppInactive(pause), pause]
    if (isAppActive()) resume()
    return () => ends.forEach((end) => end())
  }, [isShown, token, goodsId, merchantId])

  const isCounting = isShown && task?.startTimeStamp !== undefined
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    if (!isCounting) return
    const timer = setInterval(redraw, TICK)
    return () => clearInterval(timer)
  }, [isCounting])

  return task && { task, isCounting, restSecond: Math.round(getRemainingTime(task) / 1000) }
}
