import { InvoiceApplyParamsType, InvoiceStatus } from '@/common/enums/invoice'
import type { MemberInvoice } from '@/services/invoices/memberInvoice'

const { Invoicing, Invoiced, InvoicingFailed, Changing, Changed, ChangingFailed } = InvoiceStatus

interface InvoiceAction {
  label: string
  statuses: InvoiceStatus[]
  onlyIfChangeable?: boolean
  opens: InvoiceApplyParamsType | 'detail' | 'reason'
}

const actions: InvoiceAction[] = [
  {
    label: '申请换开',
    statuses: [ChangingFailed],
    onlyIfChangeable: true,
    opens: InvoiceApplyParamsType.ChangeFailAply,
  },
  {
    label: '申请换开',
    statuses: [Invoiced, Changed],
    onlyIfChangeable: true,
    opens: InvoiceApplyParamsType.Change,
  },
  { label: '查看发票', statuses: [Invoicing, Changed, Changing, Invoiced, ChangingFailed], opens: 'detail' },
  { label: '失败原因', statuses: [InvoicingFailed, ChangingFailed], opens: 'reason' },
  { label: '修改发票', statuses: [InvoicingFailed], opens: InvoiceApplyParamsType.Edit },
]

export const getInvoiceActions = ({ status, canChange }: Pick<MemberInvoice, 'status' | 'canChange'>) =>
  actions.filter(
    ({ statuses, onlyIfChangeable }) =>
      !!status && statuses.includes(status) && (canChange || !onlyIfChangeable),
  )
