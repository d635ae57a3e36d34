import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import type { StyleLabel } from '@/services/member/styleLabel'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  plate: StyleLabel
  checked?: boolean
  onChange: (checked: boolean) => void
}

/** A picture of a style, which a tap ticks or clears. */
export function PlateItem({ plate, checked = false, onChange }: Props) {
  const look = useLook()
  return (
    <Pressable
      role="checkbox"
      aria-label={plate.name ?? ''}
      aria-checked={checked}
      style={look.plate}
      onPress={() => onChange(!checked)}
    >
      <BackgroundImage src={plate.pictureUrl ?? undefined} />
      <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.6)']} style={look.band}>
        <Text numberOfLines={1} style={look.name}>
          {plate.name}
        </Text>
        <Checkbox checked={checked} />
      </LinearGradient>
    </Pressable>
  )
}

function Checkbox({ checked }: { checked: boolean }) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <View style={[look.checkbox, checked && { backgroundColor: primary }]}>
      {checked && <BackgroundImage src={getImageUrlByGlobal('checkbox-white.png')} />}
    </View>
  )
}

const useLook = createLook({
  plate: { width: 218, height: 218, borderRadius: 16, overflow: 'hidden', justifyContent: 'flex-end' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 80,
    paddingTop: 20,
    paddingLeft: 16,
    paddingRight: 16,
  },
  name: { flex: 1, fontSize: 26, color: '#fff' },
  checkbox: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 2,
    borderColor: '#fff',
    overflow: 'hidden',
  },
})
