import { useEffect, useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { useWindow } from '@/platform/window'

import type { OrderMergeTab } from './orderMergeTabs'

interface Props<Type extends string> {
  orderMergeTabs: OrderMergeTab<Type>[]
  currentTabType?: string
  onItemClick: (orderType: Type) => void
  /** Three tabs fill the strip, and fewer stand in its middle. */
  wide?: boolean
}

/** The strip of order kinds that the operator has chosen for a page. */
export function OrderManageNavigation<Type extends string>({
  orderMergeTabs,
  currentTabType = '',
  onItemClick,
  wide = false,
}: Props<Type>) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { width } = useWindow()
  const scroll = useRef<ScrollView>(null)
  const [middles, setMiddles] = useState<Partial<Record<string, number>>>({})

  const middle = middles[currentTabType]
  useEffect(() => {
    if (middle !== undefined) scroll.current?.scrollTo({ x: Math.max(middle - width / 2, 0) })
  }, [middle, width])

  return (
    <View role="tablist" style={[look.strip, { borderBottomWidth: StyleSheet.hairlineWidth }]}>
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={wide && look.centred}
      >
        {orderMergeTabs.map(({ orderType, alias, name }) => (
          <Pressable
            key={orderType}
            testID={`tab-${orderType}`}
            role="tab"
            aria-selected={orderType === currentTabType}
            style={[look.entry, wide && look.wide]}
            onLayout={({ nativeEvent: { layout } }) =>
              setMiddles((known) => ({ ...known, [orderType]: layout.x + layout.width / 2 }))
            }
            onPress={() => onItemClick(orderType)}
          >
            <Text style={[look.label, orderType === currentTabType && [look.current, { color }]]}>
              {alias || name}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}

const useLook = createLook(
  {
    strip: { height: 88, flexShrink: 0, borderBottomColor: '#f6f6f6', backgroundColor: '#fff' },
    entry: { height: 88, flexShrink: 0, justifyContent: 'center', paddingHorizontal: 24 },
    centred: { flexGrow: 1, justifyContent: 'center' },
    wide: { width: 250, alignItems: 'center' },
    label: { fontSize: 28, fontWeight: 400, color: '#000000' },
    current: { fontWeight: 500 },
  },
  { strip: { backgroundColor: 'transparent' } },
)
