import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import type { CityWithSubsites } from '@/services/mall/subsite'

import { initialsOf } from './cities'

interface Props {
  cities: CityWithSubsites[]
  /** Missing while the nearby entry is chosen. */
  city?: CityWithSubsites
  onChoose: (id: number) => void
}

export function InitialsBar({ cities, city, onChoose }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const initials = initialsOf(cities)
  if (initials.length < 3) return null
  return (
    <View style={look.bar}>
      {initials.map(({ id, letter }) => (
        <Text
          key={letter}
          role="button"
          style={[look.letter, letter === (city ? city.capitalize : '#') && { color: primary }]}
          onPress={() => onChoose(id)}
        >
          {letter}
        </Text>
      ))}
    </View>
  )
}

const useLook = createLook({
  bar: { position: 'absolute', top: '20%', right: 0 },
  letter: { width: 48, fontSize: 22, lineHeight: 48, fontWeight: 500, textAlign: 'center', color: '#999' },
})
