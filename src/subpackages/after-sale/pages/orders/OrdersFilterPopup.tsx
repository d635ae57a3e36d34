import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'

import { ANY_TIME, orderTimeTitles } from './orderTimes'

interface Props {
  visible: boolean
  orderTimeTitle: string
  onChoose: (title: string) => void
  onClose: () => void
}

export function OrdersFilterPopup({ visible, orderTimeTitle, onChoose, onClose }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const [tapped, setTapped] = useState<string>()
  const marked = tapped ?? orderTimeTitle

  function close() {
    setTapped(undefined)
    onClose()
  }

  function choose(title: string) {
    onChoose(title)
    close()
  }

  return (
    <BottomSheet title="下单时间" visible={visible} enableThemeBackground onLeave={close}>
      <View style={look.panel}>
        <View role="radiogroup" style={look.chips}>
          {orderTimeTitles.map((title) => (
            <Pressable
              key={title}
              role="radio"
              aria-checked={title === marked}
              style={[
                look.chip,
                title === marked && { borderColor: color, backgroundColor: hexToRgba(color, 0.08) },
              ]}
              onPress={() => setTapped(title)}
            >
              <Text style={[look.label, title === marked && { color }]}>{title}</Text>
            </Pressable>
          ))}
        </View>
        <View style={look.buttons}>
          <ThemeButton type="default" style={look.button} onPress={() => choose(ANY_TIME)}>
            重置
          </ThemeButton>
          <ThemeButton style={look.button} onPress={() => choose(marked)}>
            确定
          </ThemeButton>
        </View>
      </View>
    </BottomSheet>
  )
}

const useLook = createLook({
  panel: {
    minHeight: 440,
    justifyContent: 'space-between',
    gap: 32,
    paddingHorizontal: 32,
    paddingVertical: 20,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 24 },
  chip: {
    width: 212,
    minHeight: 68,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 34,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: '#f6f6f6',
  },
  label: { fontSize: 26, color: '#333' },
  buttons: { flexDirection: 'row', gap: 24 },
  button: { flex: 1, minHeight: 80, borderRadius: 40 },
})
