import { type ComponentType, useEffect } from 'react'

import { liveValue } from '@/platform/liveValue'
import { captureException } from '@/services/errorReporter'
import type { ProtocolNode } from '@/store/slices/protocol'

import { catalogue } from '../catalogue'

export type Drawn = ComponentType<Record<string, unknown>>

/** Stands for a type that is not in the catalogue. */
const Nothing: Drawn = () => null
/** Stands for a component that could not be loaded. The next page that names it tries again. */
const Failed: Drawn = () => null

const loaded = new Map<string, Drawn>()
const loading = new Set<string>()
const changes = liveValue(0)

async function find(type: string) {
  if (Object.hasOwn(catalogue, type)) return (await catalogue[type]!()).default as Drawn
  if (__DEV__) console.warn(`No component draws "${type}" yet: it is left out`)
  return Nothing
}

async function load(type: string) {
  if (loading.has(type)) return
  loading.add(type)
  const component = await find(type).catch((error) => {
    captureException(error)
    return Failed
  })
  loading.delete(type)
  loaded.set(type, component)
  changes.set(changes.get() + 1)
}

export function loadComponents(types: string[]) {
  for (const type of types) if (!loaded.has(type) || loaded.get(type) === Failed) void load(type)
}

/** Returns a function that cancels the work. */
function afterPaint(work: () => void) {
  let frame = requestAnimationFrame(() => (frame = requestAnimationFrame(work)))
  return () => cancelAnimationFrame(frame)
}

/**
 * Loads what the nodes are drawn with, and gives the component of each type that is there already. The first node's
 * comes before all others, and is on the screen before they are read: it is what the member sees first.
 */
export function useComponents(nodes: ProtocolNode[]) {
  changes.useValue()
  const hasFirst = loaded.has(nodes[0]?.type ?? '')

  useEffect(() => {
    const types = nodes.map(({ type }) => type)
    if (!hasFirst) return loadComponents(types.slice(0, 1))
    return afterPaint(() => loadComponents(types))
  }, [nodes, hasFirst])

  return loaded as ReadonlyMap<string, Drawn>
}
