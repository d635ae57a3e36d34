import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { ModalBackground } from '@/components/overlays/ModalBackground'
import type { MemberInteractInfo } from '@/services/content/contentUser'

const rows = [
  ['noteCount', '当前发布笔记数'],
  ['likedCount', '当前获得点赞数'],
  ['collectCount', '当前获得收藏数'],
] as const

interface Props extends Pick<MemberInteractInfo, (typeof rows)[number][0]> {
  isPopupOpened: boolean
  onClose: () => void
}

export function UserHomeLikedCount({ isPopupOpened, onClose, ...counts }: Props) {
  const look = useLook()
  if (!isPopupOpened) return null
  return (
    <Modal visible label="获赞/收藏" animation="fade" maskBgColor="rgba(0, 0, 0, 0.7)" onLeave={onClose}>
      <ModalBackground style={look.panel}>
        <Text role="heading" style={look.title}>
          获赞/收藏
        </Text>
        {rows.map(([key, label]) => (
          <View key={key} style={look.row}>
            <Text style={look.label}>{label}</Text>
            <Text style={look.count}>{counts[key] ?? 0}</Text>
          </View>
        ))}
        <ThemeButton type="primary" style={look.button} onPress={onClose}>
          我知道了
        </ThemeButton>
      </ModalBackground>
    </Modal>
  )
}

const useLook = createLook({
  panel: { width: 560, padding: 48, borderRadius: 24, backgroundColor: '#ffffff' },
  title: { marginBottom: 24, fontSize: 32, fontWeight: 'bold', textAlign: 'center', color: '#000000' },
  row: { minHeight: 76, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { fontSize: 28, color: '#666666' },
  count: { fontSize: 30, fontWeight: 'bold', color: '#000000' },
  button: { height: 80, marginTop: 32 },
})
