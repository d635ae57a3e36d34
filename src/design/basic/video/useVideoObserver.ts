import { useEffect } from 'react'

import { useIsInSight, usePaneName } from '@/components/states/Pane'
import { usePageInstance } from '@/platform/navigation/PageHost'
import type { ProtocolNode } from '@/store/slices/protocol'
import { dispatch } from '@/store/store'

import {
  disconnectObserve,
  initVideoObserver,
  saveCurrentObserverScope,
  saveVideoObserver,
} from './videoActions'

/** Names the videos that are watched together: those of a page, or of one of its panes. */
export const useVideoScope = () => `${usePageInstance().key}/${usePaneName()}`

/** Lets the videos of a designed page play by themselves, one at a time, while they are in sight. */
export function useVideoObserver(tree: ProtocolNode | undefined) {
  const scope = useVideoScope()
  const isInSight = useIsInSight()
  useEffect(() => {
    if (!isInSight) return
    dispatch(saveCurrentObserverScope(scope))
    return () => dispatch(disconnectObserve(scope))
  }, [scope, isInSight])
  useEffect(() => {
    if (tree) dispatch(initVideoObserver(scope, tree))
  }, [scope, tree])
  useEffect(() => () => void dispatch(saveVideoObserver(scope, undefined)), [scope])
}
