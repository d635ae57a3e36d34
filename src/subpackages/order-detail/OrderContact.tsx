import { Pressable, Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { modal } from '@/components/overlays/Modal'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { posterRefusal } from '@/components/poster/savePictureToAlbum'
import { WeChatCard } from '@/features/orders/WeChatCard'
import { requestPermission } from '@/platform/device/permissions'
import { downloadFile, saveToAlbum } from '@/platform/media/files'
import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

/** Leads to the WeChat code of a mall's customer service. `color` is the icon's. */
export function OrderContact({ subsiteId, color }: { subsiteId?: Id; color?: string }) {
  const look = useLook()
  const touchArea = useTouchArea()
  const { primary } = useThemeTones()
  const picture = useStore(
    (state) => state.subsite.entities?.find(({ id }) => id === subsiteId)?.servicePicUrl,
  )
  const open = () =>
    modal({
      pageRelated: true,
      modalProps: { label: '联系客服', animation: 'fade' },
      content: (close) => <ContactDialog servicePicUrl={picture ?? ''} onClose={close} />,
    })
  return (
    <Pressable role="button" {...touchArea} style={look.entry} onPress={open}>
      <Text style={[look.label, { color: primary }]}>联系客服</Text>
      <ImagePlus
        src={getImageUrlByGlobal('member-code.png')}
        tintColor={color ?? primary}
        style={look.icon}
      />
    </Pressable>
  )
}

function ContactDialog({ servicePicUrl, onClose }: { servicePicUrl: string; onClose: () => void }) {
  const look = useLook()
  const { primary: color } = useThemeTones()

  const save = useAction(async () => {
    if (!servicePicUrl) return
    const file = await downloadFile(servicePicUrl)
    if (!(await requestPermission('album', posterRefusal))) return
    try {
      await saveToAlbum(file)
      onClose()
      showToast({ title: '保存成功' })
    } catch (error) {
      captureException(error)
      showToast({ title: '保存失败' })
    }
  }, captureException)

  return (
    <View style={look.card}>
      <Text role="heading" style={look.title}>
        联系客服
      </Text>
      <View style={look.body}>
        <WeChatCard
          title="添加客服微信"
          line="享专属服务"
          hint="点击保存右侧二维码"
          codePicture={servicePicUrl}
          onPress={() => save.run()}
        />
      </View>
      <Text role="button" style={[look.footer, { color }]} onPress={onClose}>
        我知道了
      </Text>
    </View>
  )
}

const useLook = createLook({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 'auto' },
  label: { fontSize: 24 },
  icon: { width: 28, height: 28 },
  card: { width: 620, borderRadius: 24, backgroundColor: '#fff' },
  title: { paddingTop: 36, fontSize: 32, fontWeight: 600, color: '#000', textAlign: 'center' },
  body: { padding: 40, borderBottomWidth: 1, borderBottomColor: '#eee' },
  footer: { padding: 28, fontSize: 30, textAlign: 'center' },
})
