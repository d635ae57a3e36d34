import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { GiftProductInfo } from '@/services/reservations/giftReservation'
import { getImageUrlByGlobal } from '@/store/theme'

import { type ChosenGift, describePeriod, isBeyond } from './giftRules'
import { GiftSummary } from './GiftSummary'

interface Props {
  gift: GiftProductInfo
  /** Why it cannot be chosen. */
  tag?: string
  choice?: ChosenGift
  onToggle: () => void
  onPickDay: () => void
  onPickSlot: () => void
}

/** A gift in the reservation sheet, and under a chosen one, when it is to be collected. */
export function GiftChoice({ gift, tag, choice, onToggle, onPickDay, onPickSlot }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const disabled = isBeyond(gift)
  return (
    <View role="group" aria-label={gift.name ?? ''}>
      <Pressable
        role="checkbox"
        aria-checked={!!choice}
        disabled={!!tag}
        style={[look.gift, !!tag && look.faded, choice && { borderColor: primary }]}
        onPress={onToggle}
      >
        <GiftSummary
          compact
          name={gift.name}
          nameLines={1}
          facts={[
            !!gift.receivePlace && `领取地点：${gift.receivePlace}`,
            `领取时间：${describePeriod(gift.receiveBeginDate, gift.receiveEndDate)}`,
          ]}
          imageUrl={gift.imageUrl}
          label={tag}
          labelColor={primary}
        />
      </Pressable>
      {choice && (
        <View style={look.times}>
          <Selector label="预约时间" value={choice.orderDate} disabled={disabled} onPress={onPickDay} />
          <Selector label="预约时间段" value={choice.orderTime} disabled={disabled} onPress={onPickSlot} />
          {!!gift.remark && <Text style={look.remark}>{`备注：${gift.remark}`}</Text>}
        </View>
      )}
    </View>
  )
}

interface SelectorProps {
  label: string
  value: string
  disabled: boolean
  onPress: () => void
}

function Selector({ label, value, disabled, onPress }: SelectorProps) {
  const look = useLook()
  return (
    <Pressable role="button" disabled={disabled} style={look.selector} onPress={onPress}>
      <Text style={look.label}>{label}</Text>
      <View style={[look.box, disabled && look.shut]}>
        <Text style={look.value}>{value}</Text>
        <ImagePlus src={getImageUrlByGlobal('arrow-down.png')} style={look.arrow} />
      </View>
    </Pressable>
  )
}

const useLook = createLook({
  gift: {
    padding: 20,
    borderWidth: 4,
    borderColor: 'transparent',
    borderRadius: 16,
    backgroundColor: '#f8f8f8',
  },
  faded: { opacity: 0.5 },
  times: { gap: 12, paddingTop: 20, paddingBottom: 8, paddingHorizontal: 24 },
  selector: { flexDirection: 'row', alignItems: 'center' },
  label: { width: 190, fontSize: 26, color: '#333333' },
  box: {
    flex: 1,
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: '#cccccc',
    borderRadius: 8,
    backgroundColor: '#fff',
  },
  shut: { opacity: 0.5, backgroundColor: '#e8e8e8' },
  value: { flex: 1, fontSize: 26, color: '#111111' },
  arrow: { width: 28, height: 28 },
  remark: { fontSize: 24, lineHeight: 36, color: '#999999' },
})
