import { InvoiceApplyParamsType, InvoiceConfigType } from '@/common/enums/invoice'
import type { PageConfigOrderType } from '@/common/enums/setting'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getServerMessage } from '@/services/request/errorMessages'
import { addOnce } from '@/session/addOnce'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { InvoiceEditor } from '../../form/InvoiceEditor'
import type { InvoiceValues } from '../../form/invoiceValues'
import { tell } from '../../form/tell'
import { useReturn } from '../../form/useReturn'
import { withInvoicePage } from '../../withInvoicePage'
import {
  hasArrived,
  isFirstApplication,
  loadApplicationStart,
  sendApplication,
  successTexts,
} from './application'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/invoice/pages/invoice-apply/index': {
      /** The invoice that is corrected or changed. */
      id?: Id
      type: InvoiceApplyParamsType
      /** A goods order, or a till receipt. */
      orderId?: Id
      /** Parking orders. */
      orderIds?: Id[]
      configType?: string
      posReceiptNo?: string
      subsiteId?: Id | null
      merchantId?: Id | null
      openInvoiceCurrentTabType?: PageConfigOrderType
    }
  }
}

/** With these words the back end says that the list below is out of date. */
const STALE_CHOICE = '选中票据存在不可开票记录'

/** Asks for an invoice, or corrects or changes one, for goods, parking or a till receipt. */
function InvoiceApply() {
  const query = usePageQuery<'/subpackages/invoice/pages/invoice-apply/index'>()
  const { type, configType, openInvoiceCurrentTabType } = query
  const start = useLoad(() => loadApplicationStart(query), [], captureException, { keep: true })
  useNavigationTitle(type === InvoiceApplyParamsType.Edit && '修改发票信息')

  const returnAfter = useReturn()
  const backData = { isRefresh: true, activeTab: 'PenddingBill', openInvoiceCurrentTabType }

  const submit = useAction(
    async (values: InvoiceValues) => {
      const successText = successTexts[type ?? '']
      if (!successText) return tell('提交失败')
      try {
        const isSent = await addOnce<boolean>(
          { ...query, ...values },
          async () => (await sendApplication(query, values)).status === 201,
          async () => (await hasArrived(query, start.data?.invoice)) || undefined,
        )
        if (!isSent) return
      } catch (error) {
        if (!isFirstApplication(type) || getServerMessage(error) !== STALE_CHOICE) throw error
        return returnAfter({ title: STALE_CHOICE, duration: 3000 }, 600, backData)
      }
      if (type !== InvoiceApplyParamsType.Scan)
        return returnAfter({ title: successText, duration: 3000 }, 1000, backData)
      tell(successText)
      // Back must not lead to a form that looks unsent.
      return () => appRouter.redirectTo({ url: '/subpackages/invoice/pages/my-invoice/index' })
    },
    (error) => requestErrorHandler(error, '提交失败', tell),
  )

  if (start.failed) return <LoadFailure error={start.error} onRetry={start.reload} />
  return (
    <InvoiceEditor
      start={start.data}
      whereToFind={configType === InvoiceConfigType.PosReceipt ? '提交申请后在“电子小票”查看' : undefined}
      isSending={submit.running}
      onConfirm={submit.run}
    />
  )
}

export default withInvoicePage(InvoiceApply)
