import { Pressable, Text, View } from 'react-native'

import { DeliveryModeIdType } from '@/common/enums/order'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { PartFailure } from '@/components/states/PartFailure'
import { AS_SOON_AS_POSSIBLE } from '@/services/checkout/orderRequest'
import type { DeliveryMode } from '@/store/records/checkout'
import { useStore } from '@/store/store'

import { Arrow } from '../Arrow'
import { getAddresses } from '../checkoutFacts'
import { useRowLook } from '../rowLook'
import { getDates } from './deliveryDraft'
import { TimeMenu, type TimeMenuProps } from './TimeMenu'

interface Props extends Omit<TimeMenuProps, 'isPickUp'> {
  mode: DeliveryMode
  onSetAddress: () => void
  /** Loads the times again. */
  onRetry: () => void
}

/** What there is to know, and to choose, about the selected mode. */
export function ModePanel({ mode, onSetAddress, onRetry, ...menu }: Props) {
  const hasAddress = useStore(({ checkout }) => !!checkout.entity && getAddresses(checkout.entity).length > 0)
  const isPickUp = mode.id === DeliveryModeIdType.SelfMention
  const { timeRules, hasFailed } = menu.draft
  const timeLabel = isPickUp ? '自提时间' : '配送时间'

  if (mode.id === DeliveryModeIdType.ExpressDelivery)
    return mode.valid ? null : <AddressNeeded text="请添加收货地址" onPress={onSetAddress} />
  if (!isPickUp && mode.id !== DeliveryModeIdType.CitywideDelivery) return null
  if (!mode.valid) {
    const text = hasAddress ? '当前收货地址超出配送范围，请重新选择收货地址' : '请添加或重新选择收货地址'
    return <AddressNeeded text={text} onPress={onSetAddress} />
  }
  if (hasFailed) return <PartFailure text={`${timeLabel}加载失败`} onRetry={onRetry} />
  if (!timeRules) return <Fact label="配送时间:" value={AS_SOON_AS_POSSIBLE} />
  if (getDates(menu.draft).length === 0)
    return (
      isPickUp && (
        <>
          <Fact isRuled label="自提地点:" value={mode.address} />
          <Fact label="自提时间:" value={timeRules.deliveryTimeDescription?.description} />
        </>
      )
    )
  return (
    <>
      {isPickUp && <Fact isRuled label="自提地点" value={mode.address} />}
      <Fact label={timeLabel} />
      <TimeMenu {...menu} isPickUp={isPickUp} />
    </>
  )
}

function Fact({ label, value, isRuled }: { label: string; value?: string | null; isRuled?: boolean }) {
  const rows = useRowLook()
  return (
    <View style={[rows.row, isRuled && rows.ruled]}>
      <Text style={rows.label}>{label}</Text>
      <Text numberOfLines={2} style={[rows.value, rows.hint, { flex: 1 }]}>
        {value}
      </Text>
    </View>
  )
}

function AddressNeeded({ text, onPress }: { text: string; onPress: () => void }) {
  const rows = useRowLook()
  const { primary: color, accent } = useThemeTones()
  return (
    <View style={rows.row}>
      <Text style={[rows.hint, { flex: 1, color: accent }]}>{text}</Text>
      <Pressable role="link" style={[rows.row, { gap: 0 }]} onPress={onPress}>
        <Text style={[rows.label, { color }]}>去设置</Text>
        <Arrow isSmall />
      </Pressable>
    </View>
  )
}
