import type { ReactNode } from 'react'
import { Animated, Pressable, type StyleProp, Text, type TextStyle, View } from 'react-native'

import { Image } from '@/components/pictures/Image'
import { useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import { createLook } from '../look'
import { useDragToClose } from './dragToClose'
import { ModalBackground } from './ModalBackground'

interface Props {
  title?: string
  titleStyle?: StyleProp<TextStyle>
  hideHeader?: boolean
  /** Without it, the title row has no close button. */
  onClose?: () => void
  /** Gives the title row a back button. */
  onBack?: () => void
  /** In the simplicity look, the panel is painted as the mall group's panels are. */
  enableThemeBackground?: boolean
  children?: ReactNode
}

/** A panel at the foot of the screen, with a title row by which it can be pulled down. */
export function SheetPanel({
  title,
  titleStyle,
  hideHeader = false,
  onClose,
  onBack,
  enableThemeBackground = false,
  children,
}: Props) {
  const look = useLook()
  const { insets } = useWindow()
  const { panHandlers, offset } = useDragToClose(onClose)
  const Panel = enableThemeBackground ? ModalBackground : View
  return (
    <Animated.View style={[look.sheet, { marginTop: insets.top, transform: [{ translateY: offset }] }]}>
      <Panel style={[look.panel, { paddingBottom: insets.bottom }]}>
        {!hideHeader && (
          <View style={look.header} {...panHandlers}>
            <View style={look.side}>
              {onBack && <Control label="返回" picture="icon／back@2x.png" onPress={onBack} />}
            </View>
            <Text role="heading" numberOfLines={1} style={[look.title, titleStyle]}>
              {title}
            </Text>
            <View style={look.side}>
              {onClose && <Control label="关闭" picture="btn_close_popup.png" onPress={onClose} />}
            </View>
          </View>
        )}
        {children}
      </Panel>
    </Animated.View>
  )
}

function Control({ label, picture, onPress }: { label: string; picture: string; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      aria-label={label}
      style={({ pressed }) => [look.control, pressed && look.pressed]}
      onPress={onPress}
    >
      <Image
        source={getImageUrlByGlobal(encodeURIComponent(picture))}
        contentFit="contain"
        style={look.icon}
      />
    </Pressable>
  )
}

const useLook = createLook({
  sheet: { flexShrink: 1 },
  panel: {
    flexShrink: 1,
    // Of what cannot shrink, the foot stays on the screen.
    justifyContent: 'flex-end',
    width: 750,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  header: { height: 100, flexDirection: 'row', alignItems: 'center' },
  side: { width: 100, height: '100%' },
  title: { flex: 1, textAlign: 'center', fontSize: 28, fontWeight: 'bold', color: '#000' },
  control: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.4 },
  icon: { width: 44, height: 44 },
})
