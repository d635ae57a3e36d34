import { useEffect } from 'react'

import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import type { ProtocolNode } from '@/store/slices/protocol'
import { dispatch } from '@/store/store'

import {
  disconnectObserve,
  initVideoObserver,
  saveCurrentObserverScope,
  saveVideoObserver,
} from './videoActions'

/** Lets the videos of a designed page play by themselves, one at a time, while they are in sight. */
export function useVideoObserver(tree: ProtocolNode | undefined) {
  const { key } = usePageInstance()
  usePageEvents({
    show: () => dispatch(saveCurrentObserverScope(key)),
    hide: () => dispatch(disconnectObserve(key)),
  })
  useEffect(() => {
    if (tree) dispatch(initVideoObserver(key, tree))
  }, [key, tree])
  useEffect(
    () => () => {
      dispatch(disconnectObserve(key))
      dispatch(saveVideoObserver(key, undefined))
    },
    [key],
  )
}
