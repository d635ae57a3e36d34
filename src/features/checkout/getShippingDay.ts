import { ActivityTagCode } from '@/common/enums/product'
import { dateFormat } from '@/common/pure/dates'

const shippedLater: string[] = [ActivityTagCode.PresaleFullPayment, ActivityTagCode.PresaleShareStock]

/** By when a presale ships: "3月5日". Other tags name no day. */
export const getShippingDay = ({
  code,
  deliveryEndDate,
}: {
  code?: string | null
  deliveryEndDate?: string | null
}) =>
  shippedLater.includes(code ?? '') && deliveryEndDate ? dateFormat('m月d日', deliveryEndDate) : undefined
