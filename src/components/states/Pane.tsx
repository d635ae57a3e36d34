import { createContext, type ReactNode, use, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'

import { useWindow } from '@/platform/window'

import { usePageOnTop } from '../overlays/AbovePages'

const PaneContext = createContext({ name: '', isSelected: true })

/** Tells the panes of a page apart; empty outside of them. */
export const usePaneName = () => use(PaneContext).name

/** Whether the member can see a component: its page lies on top, and its pane is the selected one. Else it rests. */
export function useIsInSight() {
  const { isSelected } = use(PaneContext)
  return usePageOnTop() && isSelected
}

interface Props {
  name: string
  isSelected: boolean
  children?: ReactNode
}

/** The content of one tab. It fills its parent. While another tab is selected, it is hidden and keeps its state. */
export function Pane({ name, isSelected, children }: Props) {
  const { width } = useWindow()
  const pane = useMemo(() => ({ name, isSelected }), [name, isSelected])
  return (
    <View
      aria-hidden={!isSelected}
      style={[StyleSheet.absoluteFill, !isSelected && [styles.aside, { transform: [{ translateX: width }] }]]}
    >
      <PaneContext value={pane}>{children}</PaneContext>
    </View>
  )
}

const styles = StyleSheet.create({ aside: { opacity: 0, pointerEvents: 'none' } })
