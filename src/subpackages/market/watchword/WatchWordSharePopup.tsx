import { Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { setClipboard } from '@/platform/device/clipboard'
import { showToast } from '@/platform/overlays/toast'
import { useStore } from '@/store/store'

interface Props {
  isOpened: boolean
  watchword: string
  endTime: string
  onClose: () => void
}

export function WatchWordSharePopup({ isOpened, watchword, endTime, onClose }: Props) {
  const look = useLook()
  const tenantName = useStore((state) => state.tenant.entity?.name ?? '')
  const copy = useAction(async () => {
    // Whoever gets the copy reads it outside the app, and is told to open it.
    await setClipboard(
      `复制口令「${watchword}」打开【${tenantName}APP】,输入口令可领取好礼，此口令将于${endTime}过期`,
    )
    showToast({ title: '复制成功，快去粘贴吧～', mask: true })
    onClose()
  })
  return (
    <Modal visible={isOpened} label="红包口令" animation="scale" onBack={onClose}>
      <View style={look.panel}>
        <Text role="heading" style={look.title}>
          红包口令
        </Text>
        <Text style={look.invitation}>
          复制口令「<Text style={look.watchword}>{watchword}</Text>
          {`」打开【${tenantName}】输入口令可领取好礼，此口令将于${endTime}过期`}
        </Text>
        <Text role="button" style={look.copy} onPress={() => copy.run()}>
          一键复制口令
        </Text>
      </View>
    </Modal>
  )
}

const useLook = createLook({
  panel: { width: 606, borderRadius: 24, overflow: 'hidden', backgroundColor: '#fff' },
  title: { paddingTop: 44, fontSize: 34, fontWeight: 600, color: '#111', textAlign: 'center' },
  invitation: {
    paddingTop: 24,
    paddingBottom: 40,
    paddingHorizontal: 44,
    fontSize: 28,
    lineHeight: 46,
    color: '#888',
  },
  watchword: { fontWeight: 600, color: '#f3b243' },
  copy: {
    paddingVertical: 28,
    borderTopWidth: 1,
    borderColor: '#e3e3e3',
    fontSize: 32,
    fontWeight: 500,
    color: '#f3b243',
    textAlign: 'center',
  },
})
