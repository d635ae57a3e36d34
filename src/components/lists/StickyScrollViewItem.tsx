import { type ReactNode, use, useLayoutEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { createUnique } from '@/common/pure/unique'

import { StickyScrollCidsContext, StickyScrollContext } from './ScrollStickyController'

interface Props {
  stickyEnabled?: boolean
  /** Of the box that a sticky piece stands in. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * A piece of a `StickyScrollView` that stays at the top once it has been scrolled up to it. What one sees there is a
 * copy: it has the latest properties but a state of its own.
 */
export function StickyScrollViewItem({ stickyEnabled = false, style, children }: Props) {
  const controller = use(StickyScrollContext)
  const [cid] = useState(createUnique)
  const isStuck = use(StickyScrollCidsContext).includes(cid)
  const box = useRef<View>(null)

  useLayoutEffect(() => {
    if (!stickyEnabled) return
    controller?.register(cid, box)
    return () => controller?.unregisterChildren(cid)
  }, [controller, cid, stickyEnabled])

  useLayoutEffect(() => {
    if (stickyEnabled) controller?.updateChildren(cid, <View style={style}>{children}</View>)
  }, [controller, cid, stickyEnabled, style, children])

  if (!stickyEnabled) return children
  return (
    <View
      ref={box}
      collapsable={false}
      onLayout={controller?.measure}
      aria-hidden={isStuck}
      style={[style, isStuck && styles.hidden]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } })
