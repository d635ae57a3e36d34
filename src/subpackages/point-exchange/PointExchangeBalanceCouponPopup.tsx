import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { ProcTypeEnum } from '@/common/enums/creditShop'
import { plainText } from '@/common/pure/markup'
import { formatPrice } from '@/common/pure/prices'
import { Radio } from '@/components/inputs/Radio'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { ExchangeOption } from '@/services/points/pointExchange'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { GIFT_MONEY_GREEN } from './giftMoneyGreen'
import { GreenButton } from './GreenButton'

interface Props {
  isOpened: boolean
  procType: ProcTypeEnum
  balanceCoupons: ExchangeOption[]
  selectedId?: string
  onChangeBalance: (option: ExchangeOption) => void
  onSubmit: () => void
  onClose: () => void
}

/** The gift money that the points would bring. */
export function PointExchangeBalanceCouponPopup({
  isOpened,
  procType,
  balanceCoupons,
  selectedId,
  onChangeBalance,
  onSubmit,
  onClose,
}: Props) {
  const look = useLook()
  const isChoice = procType === ProcTypeEnum.Single
  return (
    <BottomSheet title="电子礼金" visible={isOpened} onLeave={onClose}>
      <ScrollArea style={look.list} contentContainerStyle={look.column}>
        {balanceCoupons.map((option, index) => (
          <BalanceCoupon
            key={index}
            option={option}
            selected={option.couponType === selectedId}
            onControllerClick={isChoice ? () => onChangeBalance(option) : undefined}
          />
        ))}
      </ScrollArea>
      <View style={look.buttons}>
        <GreenButton isOutlined label="取消" onPress={onClose} />
        <GreenButton label="确认" disabled={isChoice && selectedId == null} onPress={onSubmit} />
      </View>
    </BottomSheet>
  )
}

interface CouponProps {
  option: ExchangeOption
  selected: boolean
  /** Without it there is no choice. */
  onControllerClick?: () => void
}

function BalanceCoupon({
  option: { couponName, couponBalance, couponDate, useDetail: detail },
  selected,
  onControllerClick,
}: CouponProps) {
  const look = useLook()
  const badge = useStore(isSimplicityTheme)
    ? 'icon_balance_coupon_bage_simplicity.png'
    : 'icon_balance_coupon_bage.png'
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  const instructions = plainText(detail).split(/\r?\n/).filter(Boolean)
  return (
    <View style={look.card}>
      <BackgroundImage src={getImageUrlByGlobal('bg_balance_item.png')} />
      <View style={look.line}>
        <ImagePlus src={getImageUrlByGlobal(badge)} style={look.icon} />
        <Text style={[look.text, look.grow]}>礼金</Text>
        {!!couponName && (
          <Text numberOfLines={1} style={[look.text, look.pill]}>
            {couponName}
          </Text>
        )}
      </View>
      <View style={look.line}>
        <Text style={[look.amount, look.grow]}>{couponBalance != null && formatPrice(couponBalance)}</Text>
        {onControllerClick && (
          <Pressable
            role="radio"
            aria-label={couponName ?? '礼金'}
            aria-checked={selected}
            hitSlop={16}
            style={look.radio}
            onPress={onControllerClick}
          >
            <Radio checked={selected} />
          </Pressable>
        )}
      </View>
      <View style={look.line}>
        <Text style={[look.text, look.grow]}>{!!couponDate && `${couponDate}前有效`}</Text>
        {instructions.length > 0 && (
          <Text role="button" style={look.text} onPress={() => setOpen(true)}>
            使用说明
          </Text>
        )}
      </View>
      <BottomSheet title="使用说明" visible={isOpen} onLeave={close}>
        <ScrollArea style={look.instructions} contentContainerStyle={look.column}>
          {instructions.map((line, index) => (
            <Text key={index} style={look.paragraph}>
              {line}
            </Text>
          ))}
        </ScrollArea>
      </BottomSheet>
    </View>
  )
}

const useLook = createLook({
  list: { flexGrow: 0, maxHeight: 850 },
  column: { padding: 32, gap: 24 },
  buttons: { flexDirection: 'row', gap: 30, paddingVertical: 20, paddingHorizontal: 32 },
  card: {
    minHeight: 260,
    padding: 28,
    justifyContent: 'space-between',
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 2,
    borderColor: GIFT_MONEY_GREEN,
    backgroundColor: GIFT_MONEY_GREEN,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grow: { flex: 1 },
  icon: { width: 36, height: 36 },
  text: { fontSize: 24, color: '#fff' },
  pill: {
    maxWidth: 440,
    overflow: 'hidden',
    paddingVertical: 4,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: 'rgba(255, 255, 255, 0.18)',
  },
  amount: { fontSize: 64, fontWeight: 600, color: '#fff' },
  radio: { padding: 2, borderRadius: 32, backgroundColor: '#fff' },
  instructions: { flexGrow: 0, maxHeight: 650, marginBottom: 100 },
  paragraph: { fontSize: 26, lineHeight: 40, color: '#333' },
})
