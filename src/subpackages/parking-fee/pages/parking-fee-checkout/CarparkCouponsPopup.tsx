import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { ConsumeCondition, CouponType } from '@/common/enums/coupon'
import { dateFormat } from '@/common/pure/dates'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import type { CouponCardData } from '@/features/coupons/card/couponCardData'
import { SelectCoupon } from '@/features/coupons/card/SelectCoupon'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { CarparkCoupon, CarparkCouponRules } from '@/services/parking/carpark'

import { Accent } from './Accent'
import { hasFullExemption, isAmong, isSelectionFull } from './parkingCoupons'

interface Props {
  visible: boolean
  carparkCoupons: CarparkCoupon[]
  selected: CarparkCoupon[]
  rules: CarparkCouponRules
  onClose: () => void
  onCouponChange: (coupon: CarparkCoupon) => void
  onCarponSubmit: () => void
}

const toCard = ({
  name,
  couponValue,
  couponValueType,
  startTime,
  endTime,
}: CarparkCoupon): CouponCardData => ({
  couponRule: { name, couponType: CouponType.Parking, instructions: '' },
  consumeRule: { condition: ConsumeCondition.NoCondition },
  couponValue: { value: couponValue, type: couponValueType },
  period: {
    startDate: dateFormat('YYYY.mm.dd', startTime),
    endDate: dateFormat('YYYY.mm.dd', endTime),
    permanent: false,
  },
})

export function CarparkCouponsPopup({
  visible,
  carparkCoupons,
  selected,
  rules,
  onClose,
  onCouponChange,
  onCarponSubmit,
}: Props) {
  const look = useLook()
  const { deductionTimePeriod: period, stackedUse, maxUsedQuantity } = rules
  return (
    <BottomSheet visible={visible} title="优惠券" enableThemeBackground onLeave={onClose}>
      <View style={look.header}>
        {!!period?.startTime && !!period.endTime && (
          <Note>
            停车券可优惠时段
            <Accent>
              {period.startTime}~{period.endTime}
            </Accent>
          </Note>
        )}
        {hasFullExemption(selected) ? (
          <Note>
            已选使用<Accent>1</Accent>张全免券
          </Note>
        ) : (
          <Note>
            已选使用优惠券<Accent>{selected.length}</Accent>张
            {stackedUse && maxUsedQuantity ? `，最多使用${maxUsedQuantity}张` : null}
          </Note>
        )}
      </View>
      <ScrollArea style={look.list} contentContainerStyle={look.rows}>
        {drawRows(carparkCoupons, (coupon, index) => (
          <SelectCoupon
            key={`${coupon.id}-${index}`}
            coupon={toCard(coupon)}
            selected={isAmong(selected, coupon)}
            disabled={isSelectionFull(selected, rules) && !isAmong(selected, coupon)}
            onSelectChange={() => onCouponChange(coupon)}
          />
        ))}
      </ScrollArea>
      <SafeAreaFooter>
        <ThemeButton style={look.button} onPress={onCarponSubmit}>
          确定
        </ThemeButton>
      </SafeAreaFooter>
    </BottomSheet>
  )
}

function Note({ children }: { children: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.note}>
      <View style={look.dot} />
      <Text style={look.noteText}>{children}</Text>
    </View>
  )
}

const useLook = createLook(
  {
    header: { gap: 8, paddingHorizontal: 32, paddingBottom: 20 },
    note: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#000' },
    noteText: { flex: 1, fontSize: 26, color: '#333' },
    list: { minHeight: 500, maxHeight: 870, backgroundColor: '#f6f6f6' },
    rows: { gap: 24, paddingVertical: 24, paddingHorizontal: 32 },
    button: { alignSelf: 'center', width: 686, minHeight: 80, marginVertical: 20 },
  },
  { list: { backgroundColor: 'transparent' } },
)
