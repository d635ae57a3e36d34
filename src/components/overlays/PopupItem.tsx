import type { ReactNode } from 'react'
import { Pressable, Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'

import { createLook } from '../look'

interface Props {
  index: number
  /** The row is the current choice. */
  active?: boolean
  onClick?: (index: number) => void
  children?: ReactNode
}

/** A row of a popup's list. */
export function PopupItem({ index, active = false, onClick, children }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <Pressable role="radio" aria-checked={active} style={look.item} onPress={() => onClick?.(index)}>
      <Text style={[look.text, active && { color: primary }]}>{children}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  item: { backgroundColor: '#fff', padding: 30, paddingLeft: 56 },
  text: { fontSize: 28, lineHeight: 40, color: '#000' },
})
