import { useSyncExternalStore } from 'react'
import { Dimensions, Platform } from 'react-native'

export interface Insets {
  top: number
  right: number
  bottom: number
  left: number
}

export interface WindowMetrics {
  /** The width of the app: the whole phone, or the phone-wide column of a wide browser window. */
  width: number
  height: number
  insets: Insets
}

const DESIGN_WIDTH = 750
const WIDEST_PHONE = 600
const COLUMN_WIDTH = 390

const listeners = new Set<() => void>()
let insets: Insets = { top: Platform.OS === 'web' ? 0 : 24, right: 0, bottom: 0, left: 0 }
let metrics = measure()

function measure(): WindowMetrics {
  const { width, height } = Dimensions.get('window')
  return { width: width > WIDEST_PHONE ? COLUMN_WIDTH : width || COLUMN_WIDTH, height: height || 844, insets }
}

function update() {
  const next = measure()
  const same =
    next.width === metrics.width && next.height === metrics.height && next.insets === metrics.insets
  if (same) return
  metrics = next
  for (const listener of listeners) listener()
}

Dimensions.addEventListener('change', update)

/** The root of the app tells the safe area as soon as the system has. */
export function saveInsets(next: Insets) {
  const same =
    next.top === insets.top &&
    next.bottom === insets.bottom &&
    next.left === insets.left &&
    next.right === insets.right
  if (same) return
  insets = next
  update()
}

export const getWindow = () => metrics

export const useWindow = () =>
  useSyncExternalStore(
    (listener) => {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    getWindow,
    getWindow,
  )

/** A length of the 750-wide design on this window. */
export const scaled = (designLength: number, width = metrics.width) => (designLength * width) / DESIGN_WIDTH
