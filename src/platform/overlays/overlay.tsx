import { Component, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { reportFailure } from '../failures'
import { liveValue } from '../liveValue'
import { TapShield } from '../TapShield'

/** What lies higher hides what lies lower, whichever came first. */
export enum OverlayLayer {
  Modal,
  Loading,
  Dialog,
  Toast,
  Exit,
}

const answerable = [OverlayLayer.Modal, OverlayLayer.Dialog]

interface Entry {
  id: number
  layer: OverlayLayer
  node: ReactNode
  onBroken?: (error: unknown) => void
}

export interface Overlay {
  update: (node: ReactNode) => void
  destroy: () => void
}

const entries = liveValue<Entry[]>([])
let lastId = 0

/** Shows an element above all pages until it is destroyed. */
export function showOverlay(
  node: ReactNode,
  layer = OverlayLayer.Modal,
  onBroken?: Entry['onBroken'],
): Overlay {
  const id = ++lastId
  entries.set([...entries.get(), { id, layer, node, onBroken }].sort((a, b) => a.layer - b.layer))
  return {
    update: (next) =>
      entries.set(entries.get().map((entry) => (entry.id === id ? { ...entry, node: next } : entry))),
    destroy: () => entries.set(entries.get().filter((entry) => entry.id !== id)),
  }
}

/** Whether the member is being asked for something. */
export const isAsking = () => entries.get().some(({ layer }) => layer === OverlayLayer.Dialog)

/** Shows an element that asks for something, until it is answered. Fails when the element cannot be drawn. */
export const ask = <Answer,>(question: (answer: (value: Answer) => void) => ReactNode) =>
  new Promise<Answer>((resolve, reject) => {
    const answer = (value: Answer) => {
      overlay.destroy()
      resolve(value)
    }
    const overlay = showOverlay(question(answer), OverlayLayer.Dialog, (error) => {
      overlay.destroy()
      reject(error)
    })
  })

/** Stands once at the root, inside the store provider and after the pages. */
export function OverlayHost() {
  return entries.useValue().map(({ id, layer, node, onBroken }) => (
    <OverlayBoundary key={id} onBroken={onBroken}>
      <View style={[StyleSheet.absoluteFill, styles.layer]}>
        {node}
        {answerable.includes(layer) && <TapShield />}
      </View>
    </OverlayBoundary>
  ))
}

/** When an overlay cannot be drawn, only that one is missing: the pages and the other overlays stay. */
class OverlayBoundary extends Component<
  Pick<Entry, 'onBroken'> & { children: ReactNode },
  { failed: boolean }
> {
  override state = { failed: false }

  static getDerivedStateFromError = () => ({ failed: true })

  override componentDidCatch(error: unknown) {
    reportFailure(error)
    this.props.onBroken?.(error)
  }

  override render() {
    return this.state.failed ? null : this.props.children
  }
}

const styles = StyleSheet.create({ layer: { pointerEvents: 'box-none' } })
