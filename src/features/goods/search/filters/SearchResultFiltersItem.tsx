import { Pressable, Text, TextInput, View } from 'react-native'

import { FiltersTypeEnum } from '@/common/enums/search'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import {
  CustomPriceEnum,
  type FilterOptions,
  isWholeGroup,
  type Selection,
  summarise,
  tapOption,
  tapWholeGroup,
  typeBound,
} from './filterChoice'

interface Props {
  type: FiltersTypeEnum
  title: string
  options: FilterOptions
  selection: Selection
  isOpened: boolean
  onChangeOpened: () => void
  onChange: (selection: Selection) => void
}

/** One group of filters, which folds down to a line that says what is chosen. */
export function SearchResultFiltersItem(props: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { type, title, options, selection, isOpened, onChangeOpened, onChange } = props
  const isPrice = type === FiltersTypeEnum.Price
  const role = isPrice ? 'radio' : 'checkbox'
  return (
    <View style={look.group}>
      <Pressable role="button" aria-expanded={isOpened} style={look.head} onPress={onChangeOpened}>
        <Text style={look.title}>{title}</Text>
        <Text numberOfLines={1} style={[look.summary, { color: primary }]}>
          {isOpened ? '' : summarise(selection, options, type)}
        </Text>
        <ImagePlus src={getImageUrlByGlobal('Unfold.png')} style={[look.arrow, isOpened && look.turned]} />
      </Pressable>
      {isOpened && (
        <View style={look.body}>
          {isPrice && <CustomPrice {...props} />}
          <Option
            role={role}
            name={isPrice ? '不限' : '全部'}
            isSelected={isWholeGroup(selection, options, type)}
            onPress={() => onChange(tapWholeGroup(selection, options, type))}
          />
          {options[type].map((option) => (
            <Option
              key={option.id}
              role={role}
              name={option.name}
              isSelected={selection[type].includes(option.id)}
              onPress={() => onChange(tapOption(selection, type, option))}
            />
          ))}
        </View>
      )}
    </View>
  )
}

function CustomPrice({ selection, onChange }: Props) {
  const look = useLook()
  const bound = (which: CustomPriceEnum, label: string) => (
    <TextInput
      aria-label={label}
      placeholder={label}
      placeholderTextColor="#999999"
      inputMode="numeric"
      style={look.bound}
      value={selection[which]}
      onChangeText={(text) => onChange(typeBound(selection, which, text))}
    />
  )
  return (
    <View style={look.bounds}>
      {bound(CustomPriceEnum.Min, '最低价')}
      <View style={look.dash} />
      {bound(CustomPriceEnum.Max, '最高价')}
    </View>
  )
}

interface OptionProps {
  role: 'radio' | 'checkbox'
  name: string
  isSelected: boolean
  onPress: () => void
}

function Option({ role, name, isSelected, onPress }: OptionProps) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <Pressable role={role} aria-checked={isSelected} style={look.option} onPress={onPress}>
      <Text numberOfLines={1} style={[look.name, isSelected && { color }]}>
        {name}
      </Text>
      {isSelected && <View style={[look.tick, { borderColor: color }]} />}
    </Pressable>
  )
}

const useLook = createLook({
  group: { marginLeft: 32, marginRight: 32, borderBottomWidth: 1, borderBottomColor: '#e3e3e3' },
  head: { minHeight: 104, flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { fontSize: 30, fontWeight: 500, color: '#000' },
  summary: { flex: 1, fontSize: 24, textAlign: 'right' },
  arrow: { width: 32, height: 32 },
  turned: { transform: 'rotate(135deg)' },
  body: { paddingBottom: 16 },
  bounds: { marginBottom: 12, flexDirection: 'row', alignItems: 'center', gap: 16 },
  bound: {
    flex: 1,
    minWidth: 0,
    height: 68,
    padding: 0,
    borderRadius: 34,
    fontSize: 26,
    textAlign: 'center',
    color: '#000',
    backgroundColor: '#f6f6f6',
  },
  dash: { width: 24, height: 2, backgroundColor: '#c8c8c8' },
  option: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: 16 },
  name: { flex: 1, fontSize: 26, color: '#333' },
  tick: {
    width: 14,
    height: 24,
    marginRight: 10,
    borderRightWidth: 3,
    borderBottomWidth: 3,
    transform: 'rotate(45deg)',
  },
})
