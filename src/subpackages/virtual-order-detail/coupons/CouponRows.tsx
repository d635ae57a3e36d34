import { Fragment, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { CouponBizStatus, CouponType } from '@/common/enums/coupon'
import { VirtualOrderStatus as Status } from '@/common/enums/virtualProduct'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { couponAfterSaleUrl } from '@/features/after-sale/afterSalePages'
import { appRouter } from '@/platform/navigation/appRouter'
import type { BoughtCoupon, BoughtCouponGroup } from '@/services/virtual-goods/virtualOrder'
import { getImageUrlByGlobal } from '@/store/theme'

export interface CouponUse {
  orderStatus?: Status | null
  onUse: (coupon: BoughtCoupon) => void
}

const ROWS_WHEN_FOLDED = 3

const marks: Partial<Record<CouponBizStatus, string>> = {
  [CouponBizStatus.Used]: '已使用',
  [CouponBizStatus.Expired]: '已过期',
  [CouponBizStatus.Invalid]: '已失效',
}

const isPaid = (status?: Status | null) =>
  status !== Status.Create && status !== Status.Cancel && status !== Status.Close
const isBalance = ({ couponRule }: BoughtCouponGroup) => couponRule?.couponType === CouponType.Balance

export const hasRows = (group: BoughtCouponGroup, status?: Status | null) =>
  !!group.data?.length || (isBalance(group) && isPaid(status))

const navigateToBalance = () =>
  appRouter.navigateTo({ url: '/subpackages/coupons-center/pages/my-balance-coupons/index' })

/** The single coupons of a group. Balance coupons are spent from the balance, and may have no numbers. */
export function CouponRows({ group, orderStatus, onUse }: CouponUse & { group: BoughtCouponGroup }) {
  const look = useLook()
  const [expandDetail, setExpandDetail] = useState(false)
  const coupons = group.data ?? []
  const toBalance = <RowAction label="查看余额" onPress={navigateToBalance} />

  function renderActions(coupon: BoughtCoupon) {
    const { status, afterSaleId } = coupon
    const mark = status && marks[status]
    // After a refusal the coupon is as good as before.
    const isUsable = !mark && isPaid(orderStatus) && (!afterSaleId || status === CouponBizStatus.Enabled)
    const actions = [
      mark && <Text style={look.mark}>{mark}</Text>,
      afterSaleId && (
        <RowAction
          label="退款详情"
          color="#666666"
          onPress={() => appRouter.navigateTo({ url: couponAfterSaleUrl(afterSaleId) })}
        />
      ),
      isUsable && (isBalance(group) ? toBalance : <RowAction label="去使用" onPress={() => onUse(coupon)} />),
    ]
    return actions.filter(Boolean).map((action, index) => (
      <Fragment key={index}>
        {index > 0 && <View style={look.divider} />}
        {action}
      </Fragment>
    ))
  }

  if (!hasRows(group, orderStatus)) return null
  return (
    <>
      {!coupons.length && (
        <View style={look.row}>
          <Text style={look.number}>已存入余额券</Text>
          {toBalance}
        </View>
      )}
      {coupons.slice(0, expandDetail ? undefined : ROWS_WHEN_FOLDED).map((coupon) => (
        <View key={coupon.id} style={look.row}>
          <Text style={look.number}>{`券码 ${coupon.couponNo ?? ''}`}</Text>
          {renderActions(coupon)}
        </View>
      ))}
      {coupons.length > ROWS_WHEN_FOLDED && (
        <Pressable
          role="button"
          aria-label="全部券码"
          aria-expanded={expandDetail}
          style={look.fold}
          onPress={() => setExpandDetail(!expandDetail)}
        >
          <ImagePlus
            src={getImageUrlByGlobal(
              expandDetail ? 'icon_expand_arrow_up.png' : 'icon_expand_arrow_down.png.png',
            )}
            style={look.foldIcon}
          />
        </Pressable>
      )}
    </>
  )
}

function RowAction({
  label,
  color = '#007046',
  onPress,
}: {
  label: string
  color?: string
  onPress: () => void
}) {
  const look = useLook()
  return (
    <Pressable role="button" {...useTouchArea()} style={look.action} onPress={onPress}>
      <Text style={[look.mark, { color }]}>{label}</Text>
      <ImagePlus src={getImageUrlByGlobal('arrow_right.png')} style={look.arrow} />
    </Pressable>
  )
}

const useLook = createLook({
  row: { minHeight: 64, flexDirection: 'row', alignItems: 'center' },
  number: { flex: 1, fontSize: 24, color: '#000000' },
  mark: { fontSize: 24, color: '#999999' },
  divider: { width: 1, height: 24, marginHorizontal: 16, backgroundColor: '#999999' },
  action: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  arrow: { width: 16, height: 32 },
  fold: { alignItems: 'center', paddingVertical: 16 },
  foldIcon: { width: 32, height: 16 },
})
