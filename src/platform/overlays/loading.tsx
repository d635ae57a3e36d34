import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'

import { onTopPage } from '../navigation/pageLife'
import { getCurrentPages } from '../navigation/pageStack'
import { scaled } from '../window'
import { type Overlay, OverlayLayer, showOverlay } from './overlay'

interface Options {
  title?: string
  /** Nothing below the indicator can be tapped. */
  mask?: boolean
}

const MOMENT = 300

/** Works with a shorter pause between them are one wait for the member. */
const PAUSE = 100
let beganAt = 0
let endedAt = -Infinity

export const getTopKey = () => getCurrentPages().at(-1)?.key

interface Indicator extends Options {
  pageKey?: string
}

let indicators: Indicator[] = []
let overlay: Overlay | undefined

function change(next: Indicator[]) {
  indicators = next
  if (!next.length) {
    overlay?.destroy()
    overlay = undefined
  } else if (overlay) overlay.update(<NewestIndicator of={next} />)
  else overlay = showOverlay(<NewestIndicator of={next} />, OverlayLayer.Loading)
}

/**
 * Shows the loading indicator over the present page, and gives what takes it away again. Where several works run at
 * once, the newest one shows. Around work that ends by itself, `showLoadingWhile` never forgets to hide it.
 */
export function showLoading(options: Options = {}) {
  const own = { ...options, pageKey: getTopKey() }
  change([...indicators, own])
  return () => change(indicators.filter((indicator) => indicator !== own))
}

/** Takes it away, whatever still runs: such as before a question that it would cover. */
export const hideLoading = () => change([])

function NewestIndicator({ of }: { of: Indicator[] }) {
  const topKey = useSyncExternalStore(onTopPage, getTopKey, getTopKey)
  const here = of.filter(({ pageKey }) => pageKey === undefined || pageKey === topKey)
  const mask = here.some((indicator) => indicator.mask)
  return (
    here.length > 0 && (
      <AfterAMoment isDue={mask}>
        <LoadingIndicator {...here.at(-1)} mask={mask} />
      </AfterAMoment>
    )
  )
}

/** An answer that comes at once needs no sign, which would only flash. A mask cannot wait. */
function AfterAMoment({ isDue, children }: { isDue: boolean; children: ReactNode }) {
  const [isOver, setOver] = useState(isDue)
  useEffect(() => {
    if (performance.now() - endedAt > PAUSE) beganAt = performance.now()
    const timer = setTimeout(() => setOver(true), beganAt + MOMENT - performance.now())
    return () => {
      clearTimeout(timer)
      endedAt = performance.now()
    }
  }, [])
  return (isDue || isOver) && children
}

/** Shows only while that page is on top: whoever has left the page does not wait for its work. */
export function OverPage({ pageKey, children }: { pageKey?: string; children: ReactNode }) {
  const topKey = useSyncExternalStore(onTopPage, getTopKey, getTopKey)
  return pageKey === undefined || pageKey === topKey ? children : null
}

export function LoadingIndicator({ title = '', mask = false }: Options) {
  return (
    // Above the middle, where a toast may stand at the same time. Phones drop a view that has only layout, unless
    // it is not collapsable, and then it would stop no tap.
    <View collapsable={false} style={[styles.place, !mask && styles.through, { paddingBottom: scaled(360) }]}>
      <View
        style={[styles.box, { minWidth: scaled(200), padding: scaled(32) }]}
        role="progressbar"
        aria-label={title || '加载中'}
      >
        <ActivityIndicator color="#fff" size="large" />
        {title !== '' && (
          <Text style={[styles.text, { fontSize: scaled(26), marginTop: scaled(16) }]}>{title}</Text>
        )}
      </View>
    </View>
  )
}

/** Shows the indicator until the work has ended, well or badly. */
export async function showLoadingWhile<Result>(options: Options, work: () => Promise<Result>) {
  const hide = showLoading(options)
  try {
    return await work()
  } finally {
    hide()
  }
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  through: { pointerEvents: 'none' },
  box: { backgroundColor: 'rgba(0, 0, 0, 0.7)', borderRadius: 8, alignItems: 'center' },
  text: { color: '#fff' },
})
