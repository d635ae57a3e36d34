import { useState } from 'react'
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

const kinds = {
  warning: {
    color: '#f9a434',
    ground: '#fff8ef',
    icon: 'icon%EF%BC%8F16%EF%BC%8F%E7%BC%96%E8%BE%91_edit%402x.png',
  },
  danger: { color: '#ff3b30', ground: '#fff5f4', icon: 'icon-explain-danger.svg' },
}

interface Props {
  text: string
  type?: keyof typeof kinds
  iconSize?: 'small' | 'middle' | 'large'
  closeable?: boolean
  /** In the simplicity look, it takes the theme's colour. */
  themeRelevant?: boolean
  style?: StyleProp<ViewStyle>
}

/** A strip of advice. Once closed, it stays away. */
export function NoticeBar({
  text,
  type = 'warning',
  iconSize = 'middle',
  closeable = true,
  themeRelevant,
  style,
}: Props) {
  const look = useLook()
  const touchArea = useTouchArea()
  const { primary, isSimple } = useThemeTones()
  const [isClosed, setClosed] = useState(false)
  const tint = themeRelevant && isSimple ? primary : undefined
  if (isClosed) return null

  const { color, ground, icon } = kinds[type]
  return (
    <View style={[look.bar, { backgroundColor: tint ? hexToRgba(tint, 0.1) : ground }, style]}>
      <Image source={getImageUrlByGlobal(icon)} tintColor={tint} style={look[iconSize]} />
      <Text style={[look.text, { color: tint ?? color }]}>{text}</Text>
      {closeable && (
        <Pressable role="button" aria-label="关闭提示" {...touchArea} onPress={() => setClosed(true)}>
          <Image
            source={getImageUrlByGlobal('btn%EF%BC%8Fclose%402x.png')}
            tintColor={tint}
            style={look.middle}
          />
        </Pressable>
      )}
    </View>
  )
}

const useLook = createLook({
  bar: { minHeight: 84, paddingHorizontal: 26, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, fontSize: 24 },
  small: { width: 36, height: 36 },
  middle: { width: 48, height: 48 },
  large: { width: 64, height: 64 },
})
