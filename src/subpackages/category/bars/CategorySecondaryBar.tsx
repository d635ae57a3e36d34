import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Pressable, type PressableProps, Text, View } from 'react-native'

import { useChosenInView } from '@/components/hooks/useChosenInView'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { DropDown } from '@/components/overlays/DropDown'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Category } from '@/services/goods/catalog'
import { getImageUrlByGlobal } from '@/store/theme'

import type { ChoiceProps } from './CategoryPrimaryCategory'

interface Props extends ChoiceProps<Category> {
  /** What stands below the bar, and is covered by its panel. */
  children: ReactNode
}

/**
 * The categories of the deepest level. Place 0 is their whole parent, place 1 the first of them. It starts closed and
 * at its left end: give it the parent as its `key`.
 */
export function CategorySecondaryBar({ categories, currentIndex, onIndexChange, children }: Props) {
  const look = useLook()
  const [opened, setOpened] = useState(false)
  const { strip, placeOf } = useChosenInView(currentIndex)
  const names = ['全部', ...(categories ?? []).map(({ name }) => name ?? '')]

  const labelAt = (index: number) => ({
    isActive: index === currentIndex,
    onPress() {
      setOpened(false)
      onIndexChange(index)
    },
  })

  return (
    <View style={look.fill}>
      {names.length > 1 && (
        <View style={look.bar}>
          <ScrollArea horizontal role="tablist" contentContainerStyle={look.labels} {...strip}>
            {names.map((name, index) => (
              <Label key={index} name={name} {...labelAt(index)} onLayout={placeOf(index)} />
            ))}
          </ScrollArea>
          <Controller opened={opened} onPress={() => setOpened(!opened)} />
        </View>
      )}
      <View style={look.fill}>
        {children}
        {opened && (
          <DropDown onClose={() => setOpened(false)}>
            <ScrollArea role="tablist" style={look.panel} contentContainerStyle={look.tags}>
              {names.map((name, index) => (
                <Label key={index} name={name} {...labelAt(index)} isLarge />
              ))}
            </ScrollArea>
          </DropDown>
        )}
      </View>
    </View>
  )
}

interface LabelProps extends Pick<PressableProps, 'onPress' | 'onLayout'> {
  name: string
  isActive: boolean
  isLarge?: boolean
}

function Label({ name, isActive, isLarge, ...events }: LabelProps) {
  const look = useLook()
  const { color, backgroundColor } = useThemeTones().tinted
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      hitSlop={{ top: 10, bottom: 10, left: 4, right: 4 }}
      style={[look.label, isLarge && look.large, isActive && { borderColor: color, backgroundColor }]}
      {...events}
    >
      <Text numberOfLines={1} style={[look.name, isActive && { color }]}>
        {name}
      </Text>
    </Pressable>
  )
}

function Controller({ opened, onPress }: { opened: boolean; onPress: () => void }) {
  const look = useLook()
  const [turn] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const turning = Animated.timing(turn, { toValue: Number(opened), duration: 300, useNativeDriver: false })
    turning.start()
    return () => turning.stop()
  }, [opened, turn])
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  return (
    <Pressable
      role="button"
      aria-label="更多分类"
      aria-expanded={opened}
      style={look.controller}
      onPress={onPress}
    >
      <ImagePlus
        src={getImageUrlByGlobal('category/secondary-bar-shadow.png')}
        mode="scaleToFill"
        style={look.shadow}
      />
      <Animated.View style={{ transform: [{ rotate }] }}>
        <ImagePlus src={getImageUrlByGlobal('icon%EF%BC%8FDropdown%402x.png')} style={look.icon} />
      </Animated.View>
    </Pressable>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const useLook = createLook({
  fill: { flex: 1 },
  bar: { height: 88, flexDirection: 'row', backgroundColor: '#fff' },
  labels: { alignItems: 'center', gap: 16, paddingLeft: 32, paddingRight: 16 },
  label: {
    ...centred,
    minHeight: 48,
    paddingHorizontal: 18,
    borderWidth: 2,
    borderRadius: 24,
    borderColor: 'transparent',
    backgroundColor: '#f6f6f6',
  },
  large: { width: 162, minHeight: 56, paddingHorizontal: 10, borderRadius: 28 },
  name: { fontSize: 22, color: '#666' },
  controller: { ...centred, width: 88 },
  shadow: { position: 'absolute', left: -16, top: 20, width: 16, height: 48, opacity: 0.5 },
  icon: { width: 32, height: 32 },
  panel: { maxHeight: 272, marginVertical: 32, marginLeft: 32 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
})
