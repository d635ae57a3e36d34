import { InvoiceConfigType, InvoiceOrderType } from '@/common/enums/invoice'

export const businessKinds: { type: InvoiceOrderType; label: string; configType?: InvoiceConfigType }[] = [
  { type: InvoiceOrderType.All, label: '全部业务类型' },
  { type: InvoiceOrderType.Normal, label: '实物订单发票', configType: InvoiceConfigType.Goods },
  { type: InvoiceOrderType.Parking, label: '停车缴费发票', configType: InvoiceConfigType.Service },
  { type: InvoiceOrderType.PosReceipt, label: '电子小票发票', configType: InvoiceConfigType.PosReceipt },
]

export const findBusinessKind = (wanted?: string | null) => businessKinds.find(({ type }) => type === wanted)
