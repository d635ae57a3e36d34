import { Pressable, Text, View } from 'react-native'

import type { SearchType, SearchTypeOption } from '@/common/enums/search'
import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'

interface Props {
  visible: boolean
  /** Where the panel begins on the screen. */
  top: number
  options: SearchTypeOption[]
  current?: SearchType
  onChange: (key: SearchType) => void
  onClose: () => void
}

/** What can be searched for, on a panel below the input. */
export function SearchTypes({ visible, top, options, current, onChange, onClose }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const chosen = { backgroundColor: hexToRgba(primary, 0.1), borderColor: primary }
  return (
    <Modal
      visible={visible}
      animation="fade"
      containerStyle={[look.screen, { paddingTop: top }]}
      label="搜索类型"
      onLeave={onClose}
    >
      <View role="radiogroup" style={[look.panel, options.length > 3 && look.twoRows]}>
        {options.map(({ key, value }) => {
          const isChosen = key === current
          return (
            <Pressable
              key={key}
              role="radio"
              aria-checked={isChosen}
              style={[look.option, isChosen && chosen]}
              onPress={() => onChange(key)}
            >
              <Text style={[look.name, isChosen && { color: primary }]}>{value}</Text>
            </Pressable>
          )
        })}
      </View>
    </Modal>
  )
}

const useLook = createLook(
  {
    screen: { justifyContent: 'flex-start' },
    panel: {
      width: 750,
      minHeight: 130,
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 16,
      padding: 32,
      paddingBottom: 26,
      borderBottomLeftRadius: 24,
      borderBottomRightRadius: 24,
      backgroundColor: '#fff',
    },
    twoRows: { minHeight: 220 },
    option: {
      width: 217,
      height: 72,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: 46,
      backgroundColor: '#f6f6f6',
    },
    name: { fontSize: 28, color: '#000000' },
  },
  {
    option: { backgroundColor: '#ffffff', borderColor: '#000000' },
    name: { color: 'rgba(0, 0, 0, 0.5)' },
  },
)
