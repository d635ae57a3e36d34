import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import { Stars } from '../../Stars'
import { type Dimension, optionsOf, toggleTag, type Verdict } from './dimensions'

interface Props {
  dimension: Dimension
  verdict?: Verdict
  onChange: (verdict: Verdict) => void
}

export function DimensionScore({ dimension, verdict = {}, onChange }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const options = optionsOf(dimension, verdict)
  return (
    <View style={look.dimension}>
      <View style={look.score}>
        <Text style={look.name}>{dimension.name}</Text>
        <Stars
          label={dimension.name}
          score={verdict.starScore}
          onGrade={(starScore) => onChange({ ...verdict, starScore })}
        />
      </View>
      {options.length > 0 && (
        <View style={look.options}>
          {options.map(({ id, name }) => {
            const isChosen = verdict.tags?.includes(id) ?? false
            return (
              <Pressable
                key={id}
                role="checkbox"
                aria-checked={isChosen}
                style={[look.option, isChosen && { borderColor: color }]}
                onPress={() => onChange(toggleTag(verdict, id))}
              >
                <Text style={[look.optionName, isChosen && { color }]}>{name}</Text>
              </Pressable>
            )
          })}
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  dimension: { gap: 20 },
  score: { flexDirection: 'row', alignItems: 'center', gap: 32 },
  name: { fontSize: 28, color: '#333' },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  option: {
    paddingVertical: 10,
    paddingHorizontal: 28,
    borderWidth: 2,
    borderColor: '#e3e3e3',
    borderRadius: 30,
  },
  optionName: { fontSize: 24, color: '#666' },
})
