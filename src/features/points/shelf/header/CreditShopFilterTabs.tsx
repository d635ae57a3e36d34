/*
 * Draws three tabs: the default order, the order by points, and a filter for what the member can
 * afford. The first two share `filterOrder`, so one of them is active at a time, while the third
 * is independent and can be active beside either. Nothing is stored here; taps are reported and
 * the new props redraw the tabs.
 */
import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { OrderEnum } from '@/services/points/creditShop'

export interface CreditShopFilterTabsProps {
  filterOrder?: OrderEnum
  /** Only what the member has the points for. */
  exchangeable?: boolean
  onChangeFilterOrder?: (order: OrderEnum) => void
  /**
   * Carries no value, so the caller has to flip `exchangeable` itself.
   */
  onChangeExchangeable?: () => void
}

const { None, Ascend, Descend } = OrderEnum

/**
 * For screen readers, since the visible text stays "积分" and only the colour of the arrows tells
 * the direction.
 */
const pointsLabels = { [None]: '积分', [Ascend]: '积分，从低到高', [Descend]: '积分，从高到低' }

/**
 * The points tab goes from none to ascending and then switches between ascending and descending.
 * Only the default tab leads back to none.
 */
export function CreditShopFilterTabs({
  filterOrder = None,
  exchangeable = false,
  onChangeFilterOrder,
  onChangeExchangeable,
}: CreditShopFilterTabsProps) {
  const look = useLook()
  const { primary } = useThemeTones()
  // Colours the chevron of the current order. Under `None` both stay grey.
  const colorOf = (order: OrderEnum) => ({ borderColor: order === filterOrder ? primary : '#999' })
  return (
    <View role="tablist" style={look.tabs}>
      <Tab text="默认" isActive={filterOrder === None} onPress={() => onChangeFilterOrder?.(None)} />
      <Tab
        text="积分"
        label={pointsLabels[filterOrder]}
        isActive={filterOrder !== None}
        onPress={() => onChangeFilterOrder?.(filterOrder === Ascend ? Descend : Ascend)}
      >
        <View style={look.arrows}>
          <View style={[look.chevron, look.up, colorOf(Ascend)]} />
          <View style={[look.chevron, look.down, colorOf(Descend)]} />
        </View>
      </Tab>
      <Tab text="我可兑换" isActive={exchangeable} onPress={() => onChangeExchangeable?.()} />
    </View>
  )
}

interface TabProps {
  text: string
  label?: string
  isActive: boolean
  onPress: () => void
  children?: ReactNode
}

function Tab({ text, label, isActive, onPress, children }: TabProps) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <Pressable role="tab" aria-label={label} aria-selected={isActive} style={look.tab} onPress={onPress}>
      <Text style={[look.text, isActive && { color: primary }]}>{text}</Text>
      {children}
    </Pressable>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

/**
 * A chevron is a square with only its left and top borders, so its corner points to the upper
 * left. A turn of 45° points it up, and one of -135° points it down.
 */
const useLook = createLook(
  {
    tabs: { minHeight: 88, flexDirection: 'row', backgroundColor: '#fff' },
    tab: { ...centred, flex: 1, flexDirection: 'row' },
    text: { fontSize: 28 },
    arrows: { ...centred, width: 32, height: 32, marginLeft: 4 },
    chevron: { width: 12, height: 12, borderLeftWidth: 2, borderTopWidth: 2 },
    up: { transform: [{ rotate: '45deg' }] },
    down: { transform: [{ rotate: '-135deg' }] },
  },
  { tabs: { backgroundColor: 'transparent' } },
)
