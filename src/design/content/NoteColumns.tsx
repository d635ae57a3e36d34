import type { ReactElement } from 'react'
import { View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { NOTE_COLUMN_WIDTH } from '@/features/content/NoteItem'
import type { NoteListItem } from '@/services/content/noteListItem'

interface Props {
  columns: NoteListItem[][]
  renderNote: (note: NoteListItem) => ReactElement | null
}

export function NoteColumns({ columns, renderNote }: Props) {
  const look = useLook()
  return (
    <View style={look.columns}>
      {columns.map((notes, index) => (
        <View key={index} style={look.column}>
          {drawRows(notes, renderNote)}
        </View>
      ))}
    </View>
  )
}

const useLook = createLook({
  columns: { paddingHorizontal: 32, flexDirection: 'row', justifyContent: 'space-between' },
  column: { width: NOTE_COLUMN_WIDTH, gap: 18 },
})
