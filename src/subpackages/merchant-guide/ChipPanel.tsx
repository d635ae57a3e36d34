import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ModalBackground } from '@/components/overlays/ModalBackground'
import { useThemeTones } from '@/features/goods/useThemeTones'
import { useBackHandler } from '@/platform/navigation/back'
import { useIsPageShown } from '@/platform/navigation/PageHost'

export interface Option {
  id: number
  name: string
}

interface Props {
  options: Option[]
  chosenIds: number[]
  onChoose: (option: Option) => void
  onClose: () => void
  /** Of a chosen chip's text and border; the theme's unless given. */
  chosenColor?: string
  isOpposite?: boolean
  heading?: ReactNode
  buttons?: ReactNode
}

/** Drops down over the view that it stands in. */
export function ChipPanel({
  options,
  chosenIds,
  onChoose,
  onClose,
  chosenColor,
  isOpposite,
  heading,
  buttons,
}: Props) {
  const look = useLook()
  const { primary, tinted } = useThemeTones()
  const color = chosenColor ?? primary
  useBackHandler(useIsPageShown(), onClose)
  return (
    <View style={StyleSheet.absoluteFill}>
      <Pressable
        role="button"
        aria-label="关闭"
        style={[StyleSheet.absoluteFill, look.mask]}
        onPress={onClose}
      />
      <ModalBackground isOpposite={isOpposite} style={look.card}>
        {heading}
        <ScrollView style={look.scroll} contentContainerStyle={look.chips}>
          {options.map((option) => {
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
      </ModalBackground>
    </View>
  )
}

const halfBlack = 'rgba(0, 0, 0, 0.5)'

const useLook = createLook({
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  card: {
    paddingBottom: 24,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: '#fff',
  },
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
