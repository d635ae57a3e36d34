import { ScrollView, Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { DeskCoupon } from '@/services/payment/payment'

import { WideButton } from '../WideButton'
import { type CouponList, getSelectedSum } from './couponSelection'
import { ThirdBalanceCoupon } from './ThirdBalanceCoupon'

interface Props {
  list: CouponList
  /** The marks are not yet those of the last tap. */
  isLoading: boolean
  onToggle: (coupon: DeskCoupon) => void
  onConfirm: () => void
}

export function CouponSelector({ list, isLoading, onToggle, onConfirm }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const sum = getSelectedSum(list)
  return (
    <>
      <Text style={look.header}>
        最大可用金额￥{list.maxAmount ?? 0}
        {sum !== 0 && (
          <>
            ，已选择<Text style={{ color: primary }}>￥{sum}</Text>
          </>
        )}
      </Text>
      <ScrollView style={look.area} contentContainerStyle={look.list}>
        {drawRows(list.coupons, (coupon) => (
          <ThirdBalanceCoupon
            key={coupon.couponId}
            coupon={coupon}
            selected={list.selectedIds.includes(coupon.couponId)}
            onClick={onToggle}
          />
        ))}
        {!list.coupons?.length && <Text style={look.empty}>本单结算暂无可用券</Text>}
      </ScrollView>
      <WideButton disabled={isLoading} onPress={onConfirm}>
        确定
      </WideButton>
    </>
  )
}

const useLook = createLook({
  header: { paddingHorizontal: 32, paddingBottom: 20, fontSize: 26, color: '#666' },
  area: { height: 620 },
  list: { gap: 20, paddingHorizontal: 32 },
  empty: { marginTop: 240, fontSize: 28, color: '#999', textAlign: 'center' },
})
