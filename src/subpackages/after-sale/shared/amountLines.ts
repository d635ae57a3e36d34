import { RewardRecycleDetailAssetType } from '@/common/enums/afterSale'
import { formatPointAmount } from '@/common/pure/prices'
import type {
  AfterSaleRefundInfo,
  OrderCancelPreview,
  RefundFigure,
  RewardRecycleLine,
} from '@/services/after-sale/afterSaleRecords'

import { counts, withWorth } from './amounts'

export interface AmountLine {
  label: string
  value: string
  /** Of a present that is partly spent: how much, and the yuan that the refund loses for it. */
  spent?: { text: string; deduction: RefundFigure }
}

export interface Breakdown {
  paid: AmountLine[]
  /** What comes back in other kinds of money. */
  returned: AmountLine[]
  recycled: AmountLine[]
}

interface Asset {
  name: string
  unit: string
  taken: (value: number | string) => string
}

const assets: Partial<Record<string, Asset>> = {
  [RewardRecycleDetailAssetType.Coupon]: {
    name: '优惠券',
    unit: '元优惠券',
    taken: (value) => `-¥${value}`,
  },
  [RewardRecycleDetailAssetType.Point]: { name: '积分', unit: '积分', taken: (value) => `-${value}积分` },
}

export function describeRecycled(line: RewardRecycleLine): AmountLine {
  const asset = assets[line.assetType]
  if (!asset) return { label: '', value: '' }
  const { assetRecycleValue } = line
  return {
    label: `回收赠送的${assetRecycleValue == null ? asset.name : `${assetRecycleValue}${asset.unit}`}`,
    value: line.assetActualRecycleValue == null ? '' : asset.taken(line.assetActualRecycleValue),
    ...(counts(line.assetNotRecycleValue) && {
      spent: { text: `${line.assetNotRecycleValue}${asset.unit}`, deduction: line.recycleAmount ?? 0 },
    }),
  }
}

export const goldNameOf = (payModeShowName?: string | null) => payModeShowName || '金币'

const lineIf = (figure: RefundFigure | undefined, label: string, value?: string): AmountLine[] =>
  counts(figure) ? [{ label, value: value ?? `¥${figure}` }] : []

export function breakDownRefund(info: AfterSaleRefundInfo, isPointsProductOrder: boolean): Breakdown {
  const gold = goldNameOf(info.payModeShowName)
  const worth = isPointsProductOrder ? undefined : info.refundPointAmount
  return {
    paid: lineIf(info.refundAmount, '实付金额'),
    returned: [
      ...lineIf(info.refundCouponAmount, '返还优惠券'),
      ...lineIf(
        info.refundPoint,
        '返还积分抵扣',
        withWorth(formatPointAmount(info.refundPoint), '积分', worth),
      ),
      ...lineIf(
        info.refundGoldAmount,
        `返还${gold}抵扣`,
        withWorth(info.refundGold, gold, info.refundGoldAmount),
      ),
      ...lineIf(info.refundBalanceCoupon?.amount, `返还${info.refundBalanceCoupon?.name ?? ''}`),
    ],
    recycled: (info.rewardRecycleDetails ?? []).map(describeRecycled),
  }
}

/** A cancelled order tells the same under other names, and knows two kinds of card. */
export function breakDownCancel(
  order: OrderCancelPreview,
  rewardRecycleDetails?: RewardRecycleLine[] | null,
): Breakdown {
  const info = {
    refundAmount: order.paidAmount,
    refundCouponAmount: order.cardPaymentValue,
    refundPoint: order.pointPaymentValue,
    refundPointAmount: order.pointPaymentAmount,
    refundGold: order.goldPaymentAmount,
    refundGoldAmount: order.goldPaymentAmount,
    refundBalanceCoupon: order.balanceCoupon,
    payModeShowName: order.payModeShowName,
    rewardRecycleDetails,
  }
  const breakdown = breakDownRefund(info, false)
  const cards = [
    ...lineIf(order.eGiftCardAmount, '返还电子礼品卡'),
    ...lineIf(order.balanceAmount, '返还储值卡'),
  ]
  return { ...breakdown, returned: [...breakdown.returned, ...cards] }
}

/** The paid amount alone needs no breakdown. */
export const linesWorthShowing = ({ paid, returned, recycled }: Breakdown) =>
  returned.length || recycled.length ? [...paid, ...returned, ...recycled] : []
