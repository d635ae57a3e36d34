import { Pressable, Text } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { ModalBackground } from '@/components/overlays/ModalBackground'

const lines = [
  '尊敬的客人：',
  '创作者数据中心暂时只对澜枫广场销售顾问开放，以便为您创作更精彩的笔记。',
  '若您想浏览笔记，请移步首页-品牌导览-选择喜欢的品牌，进对应入品牌馆查看精彩内容。',
  '感谢您的配合，祝您阅读愉快！',
]

/** Tells a member who belongs to no merchant that the creators' pages are not for them. A tap anywhere closes it. */
export function HintPopup({ isPopupOpened, onClose }: { isPopupOpened: boolean; onClose: () => void }) {
  const look = useLook()
  return (
    <Modal
      visible={isPopupOpened}
      label="提示"
      animation="fade"
      maskBgColor="rgba(0,0,0,0.7)"
      onLeave={onClose}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={onClose}>
        <ModalBackground style={look.panel}>
          {lines.map((line) => (
            <Text key={line} style={look.text}>
              {line}
            </Text>
          ))}
          <ThemeButton style={look.button} onPress={onClose}>
            我知道了
          </ThemeButton>
        </ModalBackground>
      </Pressable>
    </Modal>
  )
}

const useLook = createLook({
  panel: { width: 590, padding: 48, gap: 16, borderRadius: 24, backgroundColor: '#fff' },
  text: { fontSize: 28, lineHeight: 44, color: '#666' },
  button: { minHeight: 80, marginTop: 24 },
})
