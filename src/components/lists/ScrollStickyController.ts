import { createContext, type ReactNode, type RefObject } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native'

import { measureInContent } from '@/platform/measure'

type ScrollListener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

interface Piece {
  cid: string
  box: RefObject<View | null>
  children: ReactNode
  /** Where it stands in the content; unknown until it has been measured. */
  place?: { y: number; height: number }
}

interface StuckPiece {
  cid: string
  children: ReactNode
  /** With the space above it. */
  height: number
  /** What a bar that lies over the view covers there. */
  space: number
}

/** Knows the pieces of a scroll view that can stick to its top, and which of them do. */
export class ScrollStickyController {
  /** From the top downwards. */
  stickyComponents: StuckPiece[] = []
  /** How far the view has been scrolled. */
  top = 0
  /** Of a bar that lies over the view: pieces stick below it, but for one that begins under it. */
  barHeight = 0

  private readonly pieces = new Map<string, Piece>()
  private readonly listeners = new Set<ScrollListener>()
  private scrollView: RefObject<ScrollView | null> = { current: null }
  private redraw: () => void = () => undefined

  updateDispatch(dispatch: () => void) {
    this.redraw = dispatch
  }

  setScrollViewRef(ref: RefObject<ScrollView | null>) {
    this.scrollView = ref
  }

  addListener(listener: ScrollListener) {
    this.listeners.add(listener)
  }

  removeListener(listener: ScrollListener) {
    this.listeners.delete(listener)
  }

  onScroll: ScrollListener = (event) => {
    this.top = event.nativeEvent.contentOffset.y
    this.stick()
    this.measure()
    for (const listener of this.listeners) listener(event)
  }

  register(cid: string, box: RefObject<View | null>) {
    this.pieces.set(cid, { cid, box, children: null })
  }

  unregisterChildren(cid: string) {
    this.pieces.delete(cid)
    this.stick()
  }

  /** The latest content of a piece, of which a copy is shown while it sticks. */
  updateChildren(cid: string, children: ReactNode) {
    const piece = this.pieces.get(cid)
    if (!piece) return
    piece.children = children
    this.stick()
  }

  /** Content that loads moves the pieces below it: they are measured whenever the view scrolls. */
  measure = () => {
    for (const piece of this.pieces.values())
      measureInContent(this.scrollView, piece.box, (place) => {
        piece.place = place
        this.stick()
      })
  }

  private stick() {
    let foot = this.top
    const stuck: StuckPiece[] = []
    const pieces = [...this.pieces.values()].sort((one, other) => (one.place?.y ?? 0) - (other.place?.y ?? 0))
    for (const { cid, children, place } of pieces) {
      if (!place) continue
      const space = Math.max(0, this.top + Math.min(place.y, this.barHeight) - foot)
      if (place.y >= foot + space) continue
      stuck.push({ cid, children, height: space + place.height, space })
      foot += space + place.height
    }
    const isSame =
      stuck.length === this.stickyComponents.length &&
      stuck.every(({ cid, children, height }, index) => {
        const last = this.stickyComponents[index]
        return last?.cid === cid && last.children === children && last.height === height
      })
    if (isSame) return
    this.stickyComponents = stuck
    this.redraw()
  }
}

export const StickyScrollContext = createContext<ScrollStickyController | undefined>(undefined)
/** The pieces that stick at the moment. */
export const StickyScrollCidsContext = createContext<string[]>([])
