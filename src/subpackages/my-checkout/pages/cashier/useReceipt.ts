import { useState } from 'react'

import { OrderType, OrderTypeEnum } from '@/common/enums/order'
import { PaymentMode } from '@/common/enums/payment'
import { useLoad } from '@/components/hooks/useLoad'
import type { OfferedMode } from '@/features/payment/leaveCashier'
import { type CashierRecord, isAppPaymentMode, savePaymentReceipt } from '@/features/payment/paymentUtil'
import { getAmountAccounts } from '@/services/member/memberAsset'
import { getPaymentReceiptById, type OfferedPaymentMode, postBalanceCoupon } from '@/services/payment/payment'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import type { PaymentReceipt } from '@/store/records/payment'
import { dispatch } from '@/store/store'

import type { CouponChoice } from './coupons/couponSelection'
import { splitReceipt, type VirtualPayment, withPayments } from './receiptAmounts'

/**
 * Those of the receipt; where it names none, those for which the cashier was opened. A bank transfer needs an account,
 * and by the time that it is missed, card and coupons have paid.
 */
function getCashModes(
  { availablePaymentModes }: PaymentReceipt,
  appModes: OfferedPaymentMode[],
): OfferedMode[] {
  const offered = availablePaymentModes?.filter(
    ({ paymentMode, recipientAccount }) =>
      isAppPaymentMode(paymentMode) ||
      (paymentMode === PaymentMode.ChinaMerchantsBankTransFerPay && recipientAccount),
  )
  if (offered?.length) return offered
  return appModes.map(({ paymentMode, name }) => ({ paymentMode, paymentModeName: name }))
}

/** The receipt, and how the member wants it paid. */
export function useReceipt(saved: PaymentReceipt, { payment, navigateParams }: CashierRecord) {
  const [paid, setPaid] = useState<VirtualPayment[]>([])
  const [cardAmount, onValueCardChange] = useState(0)
  const [couponChoice, onBalanceCouponsChange] = useState<CouponChoice>()
  const [selected, onSelectCashPaymentMode] = useState<PaymentMode>()

  const receipt = withPayments(saved, paid)
  const split = splitReceipt(receipt, { cardAmount, couponAmount: couponChoice?.usedAmount ?? 0 })
  const { card, coupons } = split

  const account = useLoad(
    !!card && !card.used && (async () => (await getAmountAccounts()).data),
    [],
    requestErrorHandler,
  )
  const couponOffer = useLoad(
    !!coupons &&
      !coupons.used &&
      !receipt.mergePayment &&
      (async () => (await postBalanceCoupon({ paymentReceiptId: receipt.id, shareOtherPayAmount: 0 })).data),
    [],
    requestErrorHandler,
  )

  /** Answers the receipt as it is now, unless that could not be read. */
  async function refresh(onFailure: (error: unknown) => void = requestErrorHandler) {
    const orderType =
      navigateParams.orderType === OrderTypeEnum.CashierOrder ? OrderType.CashierOrder : undefined
    void account.reload()
    try {
      const { data } = await getPaymentReceiptById(receipt.id, orderType)
      dispatch(savePaymentReceipt(data))
      return data
    } catch (error) {
      onFailure(error)
      return undefined
    }
  }

  const cashModes = getCashModes(receipt, payment.paymentModes)
  return {
    ...split,
    receipt,
    account,
    validEstoredValueCardAmount: Math.min(account.data?.availableBalance ?? 0, split.cardLimit),
    maxCouponAmount: Math.min(couponOffer.data?.maxAmount ?? Infinity, split.virtualLimit),
    couponChoice,
    virtualPayments: split.due.map(({ paymentMode, name, useAmount }): VirtualPayment => ({
      paymentMode,
      name,
      paymentAmount: useAmount,
      extendJsonParams:
        paymentMode === PaymentMode.BalanceCouponPay
          ? (couponChoice?.extendJsonParams ?? undefined)
          : undefined,
    })),
    cashModes,
    cashMode: split.cashAmount > 0 ? cashModes.find((mode) => mode.paymentMode === selected) : undefined,
    onValueCardChange,
    onBalanceCouponsChange,
    onSelectCashPaymentMode,
    countAsPaid: (payments: VirtualPayment[]) => setPaid((earlier) => [...earlier, ...payments]),
    refresh,
  }
}

export type CashierReceipt = ReturnType<typeof useReceipt>
