import { useState } from 'react'
import { Text, View } from 'react-native'

import { MoneyType, MoneyTypeToText, RefundItemStatus, ServiceApplyStatus } from '@/common/enums/afterSale'
import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type {
  GoodsAfterSaleRecord,
  RefundFigure,
  RefundItem,
  RewardRecycleLine,
} from '@/services/after-sale/afterSaleRecords'

import { AmountBubble, AmountRow } from '../../shared/AmountDetail'
import { describeRecycled, goldNameOf } from '../../shared/amountLines'
import { inYuan, withWorth } from '../../shared/amounts'
import { Icon, IconButton } from '../../shared/Icon'
import { Panel } from '../../shared/Panel'
import { getSortedRefundItems } from './detailRules'

const GREY = '#e3e3e3'

/** The disc behind each picture is the theme's colour at this strength; without one it is grey. */
const markers: Partial<Record<string, { picture: string; alpha?: number }>> = {
  [RefundItemStatus.Undisposed]: { picture: 'after-sales/icon-refund-undisposed.png' },
  [RefundItemStatus.InReview]: { picture: 'after-sales/icon-refund-review.png', alpha: 0.5 },
  [RefundItemStatus.Passed]: { picture: 'after-sales/icon-refund-review.png', alpha: 1 },
  [RefundItemStatus.Finish]: { picture: 'after-sales/icon-refund-success.png', alpha: 1 },
  [RefundItemStatus.Canceled]: { picture: 'after-sales/icon-refund-error.png', alpha: 1 },
  [RefundItemStatus.Fail]: { picture: 'after-sales/icon-refund-error.png', alpha: 1 },
}

function describeItem(
  { moneyType, refundMoneyStr, refundGoldValue, refundPointValue }: RefundItem,
  gold: string,
) {
  if (moneyType === MoneyType.Gold)
    return { label: `${gold}抵扣`, value: withWorth(refundGoldValue, gold, refundMoneyStr) }
  const label = MoneyTypeToText.find(({ type }) => type === moneyType)?.text ?? ''
  const isPoints = moneyType === MoneyType.Point
  return {
    label,
    value: isPoints ? withWorth(refundPointValue, '积分', refundMoneyStr) : inYuan(refundMoneyStr),
  }
}

/** What comes back in each kind of money, and how far it has come. */
export function DetailRefundInfo({ record, isRadius }: { record: GoodsAfterSaleRecord; isRadius: boolean }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const items = getSortedRefundItems(record.refundItemVo ?? [])
  const cash = items.find(({ moneyType }) => moneyType === MoneyType.Amount)
  const connector = {
    backgroundColor: record.serviceApplyVo?.status === ServiceApplyStatus.Finished ? primary : GREY,
  }
  return (
    <Panel isRadius={isRadius}>
      {drawRows(items, (item, index) => {
        const { label, value } = describeItem(item, goldNameOf(record.payModeShowName))
        const marker = markers[item.status ?? '']
        const isLast = index === items.length - 1
        return (
          <View key={index} style={look.item}>
            {marker && (
              <View style={look.status}>
                <View style={[look.upper, index > 0 && connector]} />
                <View
                  style={[
                    look.disc,
                    { backgroundColor: marker.alpha ? hexToRgba(primary, marker.alpha) : GREY },
                  ]}
                >
                  <Icon name={marker.picture} size={30} />
                </View>
                {!isLast && <View style={[look.lower, connector]} />}
              </View>
            )}
            <View style={[look.info, !isLast && look.lined]}>
              <View style={look.top}>
                <Text style={look.label}>
                  {label}
                  {item.moneyType === MoneyType.Amount && <Text style={look.tip}>（原支付方式返还）</Text>}
                </Text>
                <Text style={look.value}>{value}</Text>
              </View>
              {item === cash && <Deductions cash={item} recycled={record.rewardRecycleDetails ?? []} />}
            </View>
          </View>
        )
      })}
    </Panel>
  )
}

const isAboveZero = (figure?: RefundFigure): figure is number | string => Number(figure) > 0

function Deductions({ cash, recycled }: { cash: RefundItem; recycled: RewardRecycleLine[] }) {
  const look = useLook()
  const [isPriceVisible, setPriceVisible] = useState(true)
  const { originalAmount, refundFreight, rewardRecycleAmount, refundDeductionGoodsAmount: damage } = cash
  if (![refundFreight, rewardRecycleAmount, damage].some(isAboveZero)) return null
  return (
    <AmountBubble>
      {isAboveZero(originalAmount) && <AmountRow label="实付金额" value={`¥${originalAmount}`} />}
      {isAboveZero(refundFreight) && <AmountRow label="运费退还" value={`¥${refundFreight}`} />}
      {isAboveZero(rewardRecycleAmount) && (
        <AmountRow label="奖励回收扣减" value={`-¥${rewardRecycleAmount}`}>
          <IconButton
            name={isPriceVisible ? 'icon-arrow-expand.png' : 'icon-arrow-retract.png'}
            label={isPriceVisible ? '收起奖励明细' : '展开奖励明细'}
            onPress={() => setPriceVisible(!isPriceVisible)}
          />
        </AmountRow>
      )}
      {isPriceVisible &&
        recycled.map(describeRecycled).map(({ label, value }, index) => (
          <View key={index} style={look.reward}>
            <Text style={look.rewardText}>{label ? `· ${label}` : ''}</Text>
            <Text style={look.rewardText}>{value}</Text>
          </View>
        ))}
      {isAboveZero(damage) && <AmountRow label="商品损耗扣减" value={`-¥${damage}`} />}
    </AmountBubble>
  )
}

const useLook = createLook({
  item: { flexDirection: 'row', gap: 32 },
  status: { alignItems: 'center' },
  upper: { width: 2, height: 31 },
  lower: { width: 2, flex: 1 },
  disc: { borderRadius: 15 },
  info: { flex: 1 },
  lined: { borderBottomWidth: 1, borderBottomColor: GREY },
  top: { flexDirection: 'row', alignItems: 'baseline', gap: 16, paddingVertical: 26 },
  label: { flex: 1, fontSize: 28, color: '#000' },
  tip: { fontSize: 24, color: '#666' },
  value: { fontSize: 28, fontWeight: 500, color: '#000' },
  reward: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', marginBottom: 6 },
  rewardText: { flexShrink: 1, fontSize: 26, color: '#666' },
})
