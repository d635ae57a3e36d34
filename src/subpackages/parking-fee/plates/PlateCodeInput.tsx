import { useState } from 'react'
import { Pressable, Text, TextInput, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'

import { cellsFor, NEW_ENERGY_CELL, PlateTypeEnum, pressKey } from './plateCells'
import { PlateCodeKeyboard } from './PlateCodeKeyboard'
import { DEFAULT_REGION } from './provinces'

interface Props {
  currentPlateType: PlateTypeEnum
  value: string
  /** Stands in the first cell while there is no value. */
  region?: string
  onChange: (text: string) => void
  /** The cells take the sizes of the page that adds a car. */
  isCarsAddition?: boolean
}

export function PlateCodeInput({ currentPlateType, ...props }: Props) {
  const look = useLook()
  return (
    <View style={look.box}>
      {currentPlateType === PlateTypeEnum.Special ? (
        <TextInput
          aria-label="车牌号"
          placeholder="请输入车牌号"
          placeholderTextColor="#b9b9b9"
          autoCapitalize="characters"
          autoCorrect={false}
          value={props.value}
          style={look.field}
          onChangeText={props.onChange}
        />
      ) : (
        <Cells {...props} />
      )}
    </View>
  )
}

function Cells({
  value,
  region = DEFAULT_REGION,
  onChange,
  isCarsAddition,
}: Omit<Props, 'currentPlateType'>) {
  const look = useLook()
  const { primary: color, isSimple } = useThemeTones()
  const [typed, setTyped] = useState<string[]>()
  const [cursor, setCursor] = useState(1)
  const [focus, setFocus] = useState(false)
  const cells = cellsFor(value, region, typed)
  const onInputBlur = () => setFocus(false)

  function onFocus(index: number) {
    setCursor(index)
    setFocus(true)
  }

  function onKeyPress(key: string) {
    const next = pressKey({ cells, cursor }, key)
    setTyped(next.cells)
    setCursor(next.cursor)
    onChange(next.cells.join(''))
  }

  const newEnergy = !(isCarsAddition && isSimple) && [look.newEnergy, { borderColor: color }]
  const highlight = [look.current, { borderColor: color, backgroundColor: hexToRgba(color, 0.1) }]
  return (
    <View style={look.row}>
      {cells.map((character, index) => (
        <Pressable
          key={index}
          role="button"
          aria-label={`车牌第${index + 1}位 ${character}`.trim()}
          style={[
            look.cell,
            isCarsAddition && look.additionCell,
            index === NEW_ENERGY_CELL && newEnergy,
            focus && index === cursor && highlight,
          ]}
          onPress={() => onFocus(index)}
        >
          {index === NEW_ENERGY_CELL && !character ? (
            // Its three signs must fit the cell.
            <Text maxFontSizeMultiplier={1.2} style={[look.hint, { color }]}>
              {'+\n新能源'}
            </Text>
          ) : (
            <Text style={look.character}>{character}</Text>
          )}
        </Pressable>
      ))}
      <Modal
        visible={focus}
        label="车牌键盘"
        maskBgColor="transparent"
        containerStyle={look.foot}
        onLeave={onInputBlur}
      >
        <PlateCodeKeyboard cursor={cursor} onPress={onKeyPress} onDone={onInputBlur} />
      </Modal>
    </View>
  )
}

const outlined = { borderWidth: 2, borderColor: '#E0E0E0', backgroundColor: '#fff' }

const useLook = createLook(
  {
    box: { minHeight: 132, paddingTop: 32, paddingHorizontal: 32 },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: 6 },
    cell: {
      width: 80,
      height: 84,
      flexShrink: 1,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 8,
      backgroundColor: '#f6f6f6',
    },
    additionCell: { width: 72, height: 76 },
    newEnergy: { borderWidth: 2, borderStyle: 'dashed', backgroundColor: '#fff' },
    current: { borderWidth: 2, borderStyle: 'solid' },
    character: { fontSize: 36, fontWeight: 500, color: '#000' },
    hint: { fontSize: 18, lineHeight: 26, textAlign: 'center' },
    field: {
      height: 100,
      paddingVertical: 0,
      paddingHorizontal: 28,
      borderRadius: 8,
      backgroundColor: '#f6f6f6',
      fontSize: 32,
      letterSpacing: 4,
      color: '#000',
    },
    foot: { justifyContent: 'flex-end' },
  },
  { cell: outlined, field: outlined, additionCell: { width: 80, height: 84 } },
)
