import { type ComponentType, useEffect, useReducer } from 'react'

import { captureException } from '@/services/errorReporter'

import { catalogue } from '../catalogue'
import type { ProtocolNode } from './tree'

type Drawn = ComponentType<Record<string, unknown>>

const Nothing: Drawn = () => null
const loaded = new Map<string, Drawn>()
const loading = new Map<string, Promise<void>>()

function load(type: string) {
  const loader = Object.hasOwn(catalogue, type) ? catalogue[type] : undefined
  if (!loader) {
    if (__DEV__) console.warn(`No component draws "${type}" yet: it is left out`)
    loaded.set(type, Nothing)
    return Promise.resolve()
  }
  let pending = loading.get(type)
  if (!pending) {
    pending = loader()
      .then((module) => void loaded.set(type, module.default as Drawn))
      .catch((error) => {
        captureException(error)
        loaded.set(type, Nothing)
      })
      .finally(() => loading.delete(type))
    loading.set(type, pending)
  }
  return pending
}

const typesOf = (node: ProtocolNode): string[] => [
  node.type,
  ...(node.props?.children ?? []).flatMap(typesOf),
]

/** Loads what a tree is drawn with; a component that is not there yet is undefined. */
export function useComponents(tree: ProtocolNode | null | undefined) {
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    let current = true
    const missing = new Set(tree ? typesOf(tree).filter((type) => !loaded.has(type)) : [])
    for (const type of missing) void load(type).then(() => current && redraw())
    return () => {
      current = false
    }
  }, [tree])
  return (type: string) => loaded.get(type)
}
