import { useEffect } from 'react'

import type { ProtocolNode } from '@/app/store/slices/protocol'
import { dispatch } from '@/app/store/store'

import { saveTree } from './protocolActions'

/** Keeps the tree in the store while the page is open, for components that read it there. */
export function useStoredTree(path: string, tree: ProtocolNode | undefined) {
  useEffect(() => void dispatch(saveTree(path, tree ?? null)), [path, tree])
  useEffect(() => () => void dispatch(saveTree(path, null)), [path])
}
