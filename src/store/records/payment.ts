import type { OrganizationType, PaidType, PaymentMode } from '@/common/enums/payment'

type Id = number | string

/** What is left to pay for one order, or for several that are paid together. */
export interface PaymentReceipt {
  id: Id
  totalPayableAmount: number | null
  totalPaidAmount: number | null
  /** The part that neither the stored-value card nor balance coupons may cover. */
  minOnlinePaymentAmount?: number | null
  /** It settles the goods of several counters, for which balance coupons are not offered. */
  mergePayment?: boolean | null
  paidType?: PaidType | null
  masterOrderNo?: string | null
  /** How long it can still be paid. */
  remainingSeconds?: number | null
  availablePaymentModes?:
    | {
        paymentMode: PaymentMode
        paymentModeName: string | null
        /** Where a bank transfer goes. */
        recipientAccountType?: string | null
        recipientAccount?: string | null
      }[]
    | null
  paymentBills?: { paymentMode: PaymentMode | null; paid: boolean | null; paidAmount: number | null }[] | null
  orderInfos:
    | {
        orderId: Id
        organizationType?: OrganizationType | null
        organization?: { id: Id; subsiteId?: Id | null } | null
      }[]
    | null
}
