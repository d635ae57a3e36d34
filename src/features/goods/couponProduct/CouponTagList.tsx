import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

interface Props {
  tabName?: { label: string; id: string }[] | null
  onSelected?: (index: number) => void
}

/** Jumps between the sections of a long page. */
export function CouponTagList({ tabName, onSelected }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const [currentIndex, setTabIndex] = useState(0)
  if (!tabName?.length) return null

  function onInternalSelect(index: number) {
    setTabIndex(index)
    onSelected?.(index)
  }

  return (
    <View role="tablist" style={look.strip}>
      {tabName.map(({ id, label }, index) => {
        const isCurrent = index === currentIndex
        return (
          <Pressable
            key={id}
            role="tab"
            aria-selected={isCurrent}
            style={look.tab}
            onPress={() => onInternalSelect(index)}
          >
            <Text style={[look.label, isCurrent && !isSimple && { color: primary }]}>{label}</Text>
            {isCurrent && <View style={[look.mark, { backgroundColor: isSimple ? '#000' : primary }]} />}
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook(
  {
    strip: {
      height: 88,
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      borderBottomWidth: 1,
      borderColor: '#e9e9e9',
      backgroundColor: '#fff',
    },
    tab: { width: '25%', alignItems: 'center', justifyContent: 'center' },
    label: { fontSize: 28, color: '#333' },
    mark: { position: 'absolute', bottom: 0, width: 140, height: 4 },
  },
  {
    strip: { borderColor: 'transparent', backgroundColor: 'transparent' },
    mark: { bottom: 8, width: 8, height: 8, borderRadius: 4 },
  },
)
