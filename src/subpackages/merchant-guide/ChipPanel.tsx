import type { ReactNode } from 'react'
import { Pressable, ScrollView, Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { DropDown } from '@/components/overlays/DropDown'
import { ModalBackground } from '@/components/overlays/ModalBackground'

export interface Option {
  id: number
  name: string
}

interface Props {
  options: Option[]
  chosenIds: number[]
  onChoose: (option: Option) => void
  onClose: () => void
  /** A tap on the panel that hits no chip and no button. */
  onTapBeside?: () => void
  /** Of a chosen chip's text and border; the theme's unless given. */
  chosenColor?: string
  isOpposite?: boolean
  heading?: ReactNode
  buttons?: ReactNode
}

/** The floors or tags to choose from, dropping down over the view that it stands in. */
export function ChipPanel({
  options,
  chosenIds,
  onChoose,
  onClose,
  onTapBeside,
  chosenColor,
  isOpposite,
  heading,
  buttons,
}: Props) {
  const look = useLook()
  const { primary, tinted } = useThemeTones()
  const color = chosenColor ?? primary
  return (
    <DropDown onClose={onClose}>
      <ModalBackground isOpposite={isOpposite}>
        <Pressable role="none" accessible={false} tabIndex={-1} style={look.card} onPress={onTapBeside}>
          {heading}
          <ScrollView style={look.scroll} contentContainerStyle={look.chips}>
            {drawRows(options, (option) => {
              const isChosen = chosenIds.includes(option.id)
              return (
                <Pressable
                  key={option.id}
                  role="checkbox"
                  aria-checked={isChosen}
                  style={[
                    look.chip,
                    isChosen && { borderColor: color, backgroundColor: tinted.backgroundColor },
                  ]}
                  onPress={() => onChoose(option)}
                >
                  <Text numberOfLines={1} style={[look.name, isChosen && { color }]}>
                    {option.name}
                  </Text>
                </Pressable>
              )
            })}
          </ScrollView>
          {buttons}
        </Pressable>
      </ModalBackground>
    </DropDown>
  )
}

const halfBlack = 'rgba(0, 0, 0, 0.5)'

const useLook = createLook({
  card: { paddingBottom: 24, cursor: 'auto' },
  scroll: { maxHeight: 640 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, paddingTop: 16, paddingLeft: 32 },
  chip: {
    width: 216,
    height: 72,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 36,
    borderWidth: 1,
    borderColor: halfBlack,
  },
  name: { fontSize: 24, textAlign: 'center', color: halfBlack },
})
