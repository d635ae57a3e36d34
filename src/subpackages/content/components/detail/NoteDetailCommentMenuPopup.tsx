import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'

import type { ReportNoteObject } from './threads'

interface Props {
  isNoteDetailCommentMenuOpened: boolean
  isOwnComment: boolean
  reportNoteObject: ReportNoteObject
  onNoteDetailCommentMenuClose: () => void
  onCommentMenuReplies: () => void
  onSetClipboardData: () => void
  onCommentReport: () => void
  onCommentDelete: () => void
}

/** What a long press on a comment or a reply offers. */
export function NoteDetailCommentMenuPopup({
  isNoteDetailCommentMenuOpened,
  isOwnComment,
  reportNoteObject: { nickName, content },
  onNoteDetailCommentMenuClose: close,
  onCommentMenuReplies,
  onSetClipboardData,
  onCommentReport,
  onCommentDelete,
}: Props) {
  const look = useLook()
  return (
    <BottomSheet
      visible={isNoteDetailCommentMenuOpened}
      label="评论菜单"
      hideHeader
      enableThemeBackground
      onLeave={close}
    >
      <View style={look.head}>
        <Text numberOfLines={2} style={look.quote}>{`${nickName}：${content}`}</Text>
      </View>
      <View style={look.entries}>
        <Entry label="回复" onPress={onCommentMenuReplies} />
        <Entry label="复制" onPress={onSetClipboardData} />
        {isOwnComment ? (
          <Entry label="删除" onPress={onCommentDelete} />
        ) : (
          <Entry label="举报" onPress={onCommentReport} />
        )}
      </View>
      <Pressable role="button" style={look.cancel} onPress={close}>
        <Text style={look.cancelLabel}>取消</Text>
      </Pressable>
    </BottomSheet>
  )
}

function Entry({ label, onPress }: { label: string; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="button" style={look.entry} onPress={onPress}>
      <Text style={look.label}>{label}</Text>
    </Pressable>
  )
}

const line = { borderBottomWidth: 2, borderColor: '#e3e3e3' }
const centred = { alignItems: 'center', justifyContent: 'center' } as const

const useLook = createLook({
  head: { padding: 32, ...line },
  quote: { fontSize: 26, lineHeight: 40, textAlign: 'center', color: '#999999' },
  entries: { paddingHorizontal: 32 },
  entry: { height: 108, ...centred, ...line },
  label: { fontSize: 30, color: '#000000' },
  cancel: { height: 80, margin: 32, borderRadius: 40, borderWidth: 2, borderColor: '#e3e3e3', ...centred },
  cancelLabel: { fontSize: 28, color: '#000000' },
})
