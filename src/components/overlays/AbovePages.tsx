import { type ReactNode, useLayoutEffect, useRef, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'

import { PageContext, useOptionalPageInstance } from '@/platform/navigation/PageHost'
import { onTopPage } from '@/platform/navigation/pageLife'
import { getCurrentPages } from '@/platform/navigation/router'
import { type Overlay, showOverlay } from '@/platform/overlays/overlay'

/** Whether the page that a component stands on is the one that the member sees. Outside of pages it always is. */
export function usePageOnTop() {
  const page = useOptionalPageInstance()
  return useSyncExternalStore(onTopPage, () => !page || getCurrentPages().at(-1)?.key === page.key)
}

/**
 * Draws its children above all pages, navigation and tab bars included. They go out of sight with their page and come
 * back with it. Of the contexts around them they keep the page and the store: hand them what they need of others.
 */
export function AbovePages({ children }: { children: ReactNode }) {
  const page = useOptionalPageInstance()
  const onTop = usePageOnTop()
  const overlay = useRef<Overlay>(undefined)

  useLayoutEffect(() => {
    const node = (
      <PageContext value={page}>
        <View style={[styles.layer, !onTop && styles.hidden]}>{children}</View>
      </PageContext>
    )
    if (overlay.current) overlay.current.update(node)
    else overlay.current = showOverlay(node)
  })
  useLayoutEffect(
    () => () => {
      overlay.current?.destroy()
      overlay.current = undefined
    },
    [],
  )
  return null
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  hidden: { display: 'none' },
})
