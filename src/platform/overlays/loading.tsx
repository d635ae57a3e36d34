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

/** Too short for the member to see that the indicator was gone. */
const BLINK = 100
let seenUntil = -Infinity

const getTopKey = () => getCurrentPages().at(-1)?.key

interface Indicator extends Options {
  pageKey?: string
  beganAt: number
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
  const own = { ...options, pageKey: getTopKey(), beganAt: performance.now() }
  change([...indicators, own])
  // On a slow phone, much may be drawn before the next work begins. The indicator must not be gone until then.
  return () => void setTimeout(() => change(indicators.filter((indicator) => indicator !== own)))
}

/** Whether the member can do nothing but wait. */
export const isMasked = () => indicators.some(({ mask }) => mask)

/** Takes it away, whatever still runs: such as before a question that it would cover. */
export const hideLoading = () => change([])

function NewestIndicator({ of }: { of: Indicator[] }) {
  const topKey = useSyncExternalStore(onTopPage, getTopKey, getTopKey)
  const here = of.filter(({ pageKey }) => pageKey === undefined || pageKey === topKey)
  const mask = here.some((indicator) => indicator.mask)
  const [oldest] = here
  return (
    oldest && (
      <Place mask={mask}>
        <AfterAMoment since={oldest.beganAt}>
          <Sign {...here.at(-1)} />
        </AfterAMoment>
      </Place>
    )
  )
}

/** An answer that comes at once needs no sign, which would only flash. One that has just shown goes on. */
function AfterAMoment({ since, children }: { since: number; children: ReactNode }) {
  const [isOver, setOver] = useState(() => performance.now() - seenUntil < BLINK)
  useEffect(() => {
    if (isOver) {
      seenUntil = Infinity
      return () => void (seenUntil = performance.now())
    }
    const timer = setTimeout(() => setOver(true), since + MOMENT - performance.now())
    return () => clearTimeout(timer)
  }, [isOver, since])
  return isOver && children
}

/**
 * Above the middle, where a toast may stand at the same time. Phones drop a view that has only layout, unless it is
 * not collapsable, and then it would stop no tap.
 */
const Place = ({ mask = false, children }: { mask?: boolean; children: ReactNode }) => (
  <View collapsable={false} style={[styles.place, !mask && styles.through, { paddingBottom: scaled(360) }]}>
    {children}
  </View>
)

const Sign = ({ title = '' }: Pick<Options, 'title'>) => (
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
)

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
