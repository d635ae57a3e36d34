import { Pressable, ScrollView, Text } from 'react-native'

import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { PartFailure } from '@/components/states/PartFailure'
import type { Id } from '@/services/client'
import type { Reason } from '@/services/orders/reason'

interface Props {
  isNoteDetailReportOpened: boolean
  reportReasons?: Reason[]
  isLoading: boolean
  /** Loads the reasons anew. */
  onRetry: () => unknown
  onNoteDetailReportClose: () => void
  onReportNote: (reason: string, reasonId: Id) => void
}

/** The reasons for reporting a note, a comment or a member. */
export function NoteDetailReportPopup({
  isNoteDetailReportOpened,
  reportReasons,
  isLoading,
  onRetry,
  onNoteDetailReportClose: close,
  onReportNote,
}: Props) {
  const look = useLook()
  useLoadingIndicator(isNoteDetailReportOpened && isLoading)
  if (!isNoteDetailReportOpened) return null
  return (
    <BottomSheet visible title="举报" enableThemeBackground onLeave={close}>
      <ScrollView showsVerticalScrollIndicator={false} style={look.reasons}>
        {!isLoading && !reportReasons && <PartFailure onRetry={onRetry} />}
        {drawRows(reportReasons, ({ id, name }) => (
          <Pressable key={id} role="button" style={look.reason} onPress={() => onReportNote(name ?? '', id)}>
            <Text numberOfLines={1} style={look.name}>
              {name}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </BottomSheet>
  )
}

const useLook = createLook({
  reasons: { maxHeight: 300, marginHorizontal: 32, marginBottom: 100 },
  reason: { height: 100, justifyContent: 'center', borderBottomWidth: 2, borderColor: '#e3e3e3' },
  name: { fontSize: 28, textAlign: 'center', color: '#000000' },
})
