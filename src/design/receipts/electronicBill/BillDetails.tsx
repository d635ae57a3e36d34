import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { goElectronicBillDetail } from '@/features/receipts/receiptPages'
import { yuanText } from '@/features/receipts/yuanText'
import type { PosReceiptDetail } from '@/services/receipts/posReceipt'
import { getImageUrlByGlobal } from '@/store/theme'

import { hasDetails, hasSettlement } from './billRules'
import { AmountItem, FirstRows, Fold, InfoItem, Line, Section, TotalItem } from './rows'
import { TradeNoPopup } from './TradeNoPopup'

interface Props {
  bill: PosReceiptDetail
}

/** What few members look for, folded away. */
export function BillDetails({ bill }: Props) {
  const look = useLook()
  const [showDetail, setShowDetail] = useState(false)
  if (!hasDetails(bill)) return null
  return (
    <>
      {showDetail && (
        <>
          <Settlement bill={bill} />
          <Payment bill={bill} />
          <Refund bill={bill} />
          <Coupons bill={bill} />
          <CashierInfo bill={bill} />
        </>
      )}
      <View style={look.fold}>
        <Fold label="购物详情" isOpen={showDetail} onPress={() => setShowDetail(!showDetail)} />
      </View>
    </>
  )
}

function Settlement({ bill }: Props) {
  const { settlement } = bill
  if (!settlement || !hasSettlement(bill)) return null
  return (
    <Section title="结算信息">
      <AmountItem title="总优惠金额" amount={settlement.totalDiscountAmount} />
      <AmountItem title="优惠折扣额" amount={settlement.couponDiscountAmount} />
      <AmountItem title="会员折扣额" amount={settlement.memberDiscountAmount} />
      <Line />
      <AmountItem title="应付金额" amount={settlement.payableAmount} />
    </Section>
  )
}

function Payment({ bill: { payDetails, changes, actualAmount } }: Props) {
  const look = useLook()
  const [popup, setPopup] = useState({ isOpened: false, tradeNo: '' })
  const payments = payDetails ?? []
  const trades = payments.flatMap(({ payName, tradeNo }) => (tradeNo ? [{ payName, tradeNo }] : []))
  if (!payments.length && !actualAmount) return null
  return (
    <Section title="支付明细">
      {drawRows(payments, ({ payName, amount }, index) => (
        <AmountItem key={index} title={payName} amount={amount} />
      ))}
      <AmountItem title="找零" amount={changes} />
      <Line />
      <TotalItem title="实际付款" amount={actualAmount} />
      {trades.length > 0 && <Line />}
      {drawRows(trades, ({ payName, tradeNo }, index) => (
        <Pressable
          key={index}
          role="button"
          style={look.trade}
          onPress={() => setPopup({ isOpened: true, tradeNo })}
        >
          <Text style={look.tradeTitle}>{payName}支付流水号</Text>
          <Text style={look.tradeNo}>{tradeNo}</Text>
        </Pressable>
      ))}
      <TradeNoPopup {...popup} onClose={() => setPopup({ ...popup, isOpened: false })} />
    </Section>
  )
}

function Refund({ bill: { refundInfo } }: Props) {
  const look = useLook()
  if (!refundInfo) return null
  return (
    <Section title="退货明细">
      <FirstRows>
        {drawRows(refundInfo.refundOrders, ({ id, posReceiptNo, orderAmount }) => (
          <Pressable key={id} role="link" onPress={() => goElectronicBillDetail(id)}>
            <InfoItem title={posReceiptNo} value={yuanText(orderAmount) ?? '-'}>
              <Image
                source={getImageUrlByGlobal('electronic-bill/icon-right.png')}
                accessibilityLabel=""
                style={look.arrow}
              />
            </InfoItem>
          </Pressable>
        ))}
      </FirstRows>
      <Line />
      <TotalItem title="退款总金额" amount={refundInfo.totalRefundAmount} />
    </Section>
  )
}

function Coupons({ bill: { coupons } }: Props) {
  if (!coupons?.length) return null
  return (
    <Section title="获得优惠券">
      {drawRows(coupons, ({ couponName, amount }, index) => (
        <AmountItem key={index} title={couponName} amount={amount} />
      ))}
    </Section>
  )
}

function CashierInfo({ bill }: Props) {
  if (!bill.cashierNumber) return null
  return (
    <Section>
      <InfoItem title="收银机号" value={bill.cashRegisterNumber} />
      <InfoItem title="收银员号" value={bill.cashierNumber} />
      <InfoItem title="交易类型" value={bill.transactionType} />
    </Section>
  )
}

const useLook = createLook({
  fold: { paddingVertical: 12 },
  trade: { gap: 8 },
  tradeTitle: { fontSize: 26, color: '#666' },
  tradeNo: { fontSize: 26, color: '#000' },
  arrow: { alignSelf: 'center', width: 28, height: 28 },
})
