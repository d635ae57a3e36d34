import { useEffect } from 'react'

import type { ProtocolNode } from '@/app/store/slices/protocol'
import { dispatch, getState } from '@/app/store/store'
import { usePageEvents } from '@/platform/PageHost'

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
