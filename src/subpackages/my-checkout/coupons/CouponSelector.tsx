import { useState } from 'react'
import { ScrollView, View } from 'react-native'

import { TabStrip } from '@/components/bars/TabStrip'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import type { CouponCardData } from '@/features/coupons/card/couponCardData'
import { SelectCoupon } from '@/features/coupons/card/SelectCoupon'
import { useWindow } from '@/platform/window'
import type { Id } from '@/services/client'
import type { CheckoutCoupon } from '@/store/records/checkout'
import { getImageUrlByGlobal } from '@/store/theme'

import { useRowLook } from '../rowLook'
import type { CouponLists } from './useCheckoutCoupons'

const tabs = [
  ['available', '可用优惠券'],
  ['unavailable', '不可用优惠券'],
] as const

const toCard = ({
  name,
  couponType,
  consumeRule,
  couponValue,
  period,
  description,
}: CheckoutCoupon): CouponCardData => ({
  couponRule: { name, couponType, instructions: '' },
  consumeRule,
  couponValue,
  period,
  tip: description,
})

interface Props {
  lists: CouponLists
  onToggle: (id: Id) => void
  onConfirm: () => void
}

/** What the coupon sheet holds. Each opening begins with the usable coupons. */
export function CouponSelector({ lists, onToggle, onConfirm }: Props) {
  const rows = useRowLook()
  const look = useLook()
  const { height } = useWindow()
  const { primary: color } = useThemeTones()
  const [shown, setShown] = useState<keyof CouponLists>('available')
  return (
    <View style={{ height: height * 0.68 }}>
      <TabStrip
        tabs={tabs.map(([id, label]) => ({ id, name: `${label}(${lists[id].length})` }))}
        chosen={shown}
        color={color}
        look={{ ...look, name: [look.name, { color }] }}
        onChoose={setShown}
      />
      <ScrollView key={shown} style={look.list} contentContainerStyle={look.coupons}>
        {drawRows(lists[shown], (coupon) => (
          <SelectCoupon
            key={coupon.id}
            coupon={toCard(coupon)}
            disabled={!coupon.valid}
            selected={!!coupon.selected}
            onSelectChange={() => coupon.valid && onToggle(coupon.id)}
          />
        ))}
        {lists[shown].length === 0 && (
          <Empty picture={getImageUrlByGlobal('empty_coupon.png')} label="您还没有优惠券" />
        )}
      </ScrollView>
      <View style={rows.sheetFoot}>
        <ThemeButton style={rows.sheetButton} onPress={onConfirm}>
          确定
        </ThemeButton>
      </View>
    </View>
  )
}

const useLook = createLook({
  strip: { flexDirection: 'row' },
  tab: { flex: 1, minHeight: 80, alignItems: 'center', justifyContent: 'flex-end', gap: 14 },
  name: { fontSize: 28 },
  chosenName: { fontWeight: 600 },
  mark: { width: 56, height: 6, borderRadius: 3 },
  list: { flex: 1 },
  coupons: { paddingHorizontal: 32, paddingVertical: 24, gap: 20 },
})
