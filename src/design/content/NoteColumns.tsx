import type { ReactNode } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'
import { NOTE_COLUMN_WIDTH } from '@/features/content/NoteItem'
import type { NoteListItem } from '@/services/content/noteListItem'

interface Props {
  columns: NoteListItem[][]
  renderNote: (note: NoteListItem) => ReactNode
}

export function NoteColumns({ columns, renderNote }: Props) {
  const look = useLook()
  return (
    <View style={look.columns}>
      {columns.map((notes, index) => (
        <View key={index} style={look.column}>
          {notes.map(renderNote)}
        </View>
      ))}
    </View>
  )
}

const useLook = createLook({
  columns: { paddingHorizontal: 32, flexDirection: 'row', justifyContent: 'space-between' },
  column: { width: NOTE_COLUMN_WIDTH, gap: 18 },
})
