import { ScrollView, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** What is new, a line each. */
  description?: string | null
  /** The member cannot go on without the new version. */
  isForce: boolean
  onConfirm: () => void
  onCancel: () => void
}

export function ForceUpdatePanel({ description, isForce, onConfirm, onCancel }: Props) {
  const look = useLook()
  return (
    <View style={look.panel}>
      <Image source={getImageUrlByGlobal('force-update-bg.png')} style={look.picture} />
      <Text role="heading" style={look.title}>
        发现新版本
      </Text>
      <ScrollView style={look.description}>
        {description?.split(/[\r\n]+/).map((line, index) => (
          <Text key={index} style={look.line}>
            {line}
          </Text>
        ))}
      </ScrollView>
      <View style={look.buttons}>
        {!isForce && (
          <ThemeButton type="default" style={look.button} onPress={onCancel}>
            取消
          </ThemeButton>
        )}
        <ThemeButton type="primary" style={isForce ? look.onlyButton : look.button} onPress={onConfirm}>
          确定
        </ThemeButton>
      </View>
    </View>
  )
}

const useLook = createLook({
  panel: { width: 600, flexShrink: 1, borderRadius: 24, overflow: 'hidden', backgroundColor: '#fff' },
  picture: { width: 600, height: 280 },
  title: {
    marginTop: 24,
    fontSize: 36,
    lineHeight: 50,
    fontWeight: '600',
    textAlign: 'center',
    color: '#333',
  },
  description: { flexGrow: 0, maxHeight: 256, margin: 32, marginTop: 20 },
  line: { fontSize: 28, lineHeight: 44, color: '#666' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', margin: 32, marginTop: 0 },
  button: { width: 252, height: 80 },
  onlyButton: { width: 536, height: 80 },
})
