import { View } from 'react-native'

import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'

import { SheetEntry } from '../../components/detail/SheetEntry'

interface Props {
  isUserHomeReportOpened: boolean
  /** Absent until it is known. */
  isBlacklists?: boolean
  onUserHomeReportClose: () => void
  onBlacklist: () => void
  onOpenReportMenu: () => void
}

export function UserHomeBlacklistsPopup({
  isUserHomeReportOpened,
  isBlacklists,
  onUserHomeReportClose: close,
  onBlacklist,
  onOpenReportMenu,
}: Props) {
  const look = useLook()
  if (!isUserHomeReportOpened) return null
  return (
    <BottomSheet visible title="更多" enableThemeBackground onLeave={close}>
      <View style={look.row}>
        {isBlacklists === undefined ? (
          // It keeps the place: "拉黑" must not push "举报" from under the finger, and be tapped in its stead.
          <View style={look.place} />
        ) : (
          <SheetEntry
            label={isBlacklists ? '取消拉黑' : '拉黑'}
            picture="content/note-blacklist.png"
            onlyIcon
            onPress={() => onBlacklist()}
          />
        )}
        <SheetEntry label="举报" picture="content/note-report.png" onlyIcon onPress={onOpenReportMenu} />
      </View>
    </BottomSheet>
  )
}

const useLook = createLook({
  row: { height: 274, paddingTop: 30, paddingHorizontal: 48, flexDirection: 'row', gap: 48 },
  place: { width: 100 },
})
