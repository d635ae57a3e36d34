import { useEffect } from 'react'

import { usePageEvents } from '@/platform/navigation/PageHost'
import type { ProtocolNode } from '@/store/slices/protocol'
import { dispatch, getState } from '@/store/store'

import { saveTree } from './protocolActions'

/** Keeps the tree in the store while the page is open, for components that read it there. */
export function useStoredTree(path: string, tree: ProtocolNode | undefined) {
  useEffect(() => {
    if (!tree) return
    dispatch(saveTree(path, tree))
    return () => {
      // Another page of the same route may have taken the place.
      if (getState().protocol.entity[path] === tree) dispatch(saveTree(path, null))
    }
  }, [path, tree])
  usePageEvents({ show: () => void (tree && dispatch(saveTree(path, tree))) })
}
