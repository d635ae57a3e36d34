import { type ReactNode, useRef } from 'react'
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { Image } from '@/components/pictures/Image'
import { useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import { useAction } from '../hooks/useAction'
import { ThemeButton } from '../inputs/ThemeButton'
import { createLook } from '../look'
import { Modal } from '../overlays/Modal'
import { Poster, type PosterRef } from './Poster'

interface Props {
  visible: boolean
  /** Also after the poster has been saved, and before it is shared. */
  onClose: () => void
  /** The member has tapped "保存图片", whether it worked or not. */
  onSave?: (saved: boolean) => void
  /** Without it there is no "发给好友". */
  onShare?: () => void
  /** Laid over the poster's usual 560 by 768. */
  posterStyle?: StyleProp<ViewStyle>
  /** What the poster shows. */
  children: ReactNode
}

/** Shows a poster, to be saved to the album or sent to friends. */
export function PosterPopup({ visible, onClose, onSave, onShare, posterStyle, children }: Props) {
  const look = useLook()
  const { width, height, insets } = useWindow()
  const poster = useRef<PosterRef>(null)
  const save = useAction(async () => {
    const saved = (await poster.current?.save()) ?? false
    if (saved) onClose()
    onSave?.(saved)
  })

  function share() {
    onClose()
    onShare?.()
  }

  return (
    <Modal visible={visible} animation="fade" label="分享海报" maskBgColor="rgba(0,0,0,0.6)" onBack={onClose}>
      <View style={{ width, height }}>
        <View style={look.area}>
          <Pressable role="button" aria-label="关闭" style={StyleSheet.absoluteFill} onPress={onClose} />
          <View style={look.frame}>
            <Poster ref={poster} style={[look.poster, posterStyle]}>
              {children}
            </Poster>
          </View>
        </View>
        <View style={{ backgroundColor: '#fff', paddingBottom: insets.bottom }}>
          <View style={look.bar}>
            <Action
              type="default"
              icon="theme/image.png"
              text="保存图片"
              disabled={save.running}
              onPress={() => void save.run()}
            />
            {onShare && <Action type="primary" icon="wechat.png" text="发给好友" onPress={share} />}
          </View>
        </View>
      </View>
    </Modal>
  )
}

interface ActionProps {
  type: 'default' | 'primary'
  icon: string
  text: string
  disabled?: boolean
  onPress: () => void
}

function Action({ icon, text, ...button }: ActionProps) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? '#000' : button.type === 'primary' ? '#fff' : primary
  return (
    <ThemeButton {...button} style={look.button}>
      <Image
        source={getImageUrlByGlobal(icon)}
        accessibilityLabel=""
        tintColor={color}
        contentFit="contain"
        style={look.icon}
      />
      <Text style={[look.label, { color }]}>{text}</Text>
    </ThemeButton>
  )
}

const useLook = createLook({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: { borderRadius: 16, overflow: 'hidden' },
  poster: { width: 560, height: 768 },
  bar: { flexDirection: 'row', gap: 30, padding: 40 },
  button: { flex: 1, height: 100, borderRadius: 54, flexDirection: 'row', gap: 18 },
  icon: { width: 44, height: 44 },
  label: { fontSize: 30, fontWeight: 500 },
})
