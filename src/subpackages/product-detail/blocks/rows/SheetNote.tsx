/*
 * Lays out one entry of a sheet: a bullet column of fixed width, then a title with an optional
 * explanation below. The fixed column keeps the titles of successive notes aligned whatever icon
 * they have.
 */
import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

interface Props {
  title: string
  /**
   * Null or an empty string leaves the title alone, without the gap of an empty line.
   */
  text?: string | null
  /** A dot, unless given. */
  icon?: ReactNode
  hasLine?: boolean
}

/** A rule or a promise in a sheet, with its explanation. */
export function SheetNote({ title, text, icon, hasLine }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <View style={[look.note, hasLine && look.line]}>
      <View style={look.bullet}>{icon ?? <View style={[look.dot, { backgroundColor: primary }]} />}</View>
      <View style={look.texts}>
        <Text style={look.title}>{title}</Text>
        {!!text && <Text style={look.text}>{text}</Text>}
      </View>
    </View>
  )
}

/**
 * The bullet is as high as one line of the title, 40, so the dot is centred on the first line even
 * if the title wraps. A radius of 5 on a 10 by 10 box makes it round.
 */
const useLook = createLook({
  note: { flexDirection: 'row', gap: 12, marginHorizontal: 32, paddingVertical: 28 },
  line: { borderBottomWidth: 1, borderColor: '#eee' },
  bullet: { width: 32, height: 40, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
  texts: { flex: 1, gap: 8 },
  title: { fontSize: 28, lineHeight: 40, fontWeight: 500, color: '#111' },
  text: { fontSize: 24, lineHeight: 38, color: '#888' },
})
