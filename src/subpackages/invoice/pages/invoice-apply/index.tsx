import { InvoiceApplyParamsType, InvoiceConfigType } from '@/common/enums/invoice'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { captureException } from '@/services/errorReporter'
import { getServerMessage } from '@/session/requestErrorHandler'

import { InvoiceEditor } from '../../form/InvoiceEditor'
import type { InvoiceValues } from '../../form/invoiceValues'
import { tell, tellFailure } from '../../form/tell'
import { useDelayedReturn } from '../../form/useDelayedReturn'
import { toMyInvoice } from '../../invoicePages'
import { withInvoicePage } from '../../withInvoicePage'
import { isFirstApplication, loadApplicationStart, sendApplication, successTexts } from './application'

/** With these words the back end says that the list below is out of date. */
const STALE_CHOICE = '选中票据存在不可开票记录'

/** Asks for an invoice, or corrects or changes one, for goods, parking or a till receipt. */
function InvoiceApply() {
  const query = usePageQuery()
  const { type, configType, openInvoiceCurrentTabType } = query
  const start = useLoad(() => loadApplicationStart(query), [], captureException, { keep: true })
  useNavigationTitle(type === InvoiceApplyParamsType.Edit && '修改发票信息')

  const { key } = usePageInstance()
  const returnAfter = useDelayedReturn()
  const backData = { isRefresh: true, activeTab: 'PenddingBill', openInvoiceCurrentTabType }

  const submit = useAction(async (values: InvoiceValues) => {
    const successText = successTexts[type ?? '']
    if (!successText) return tell('提交失败')
    try {
      if ((await sendApplication(query, values)).status !== 201) return
    } catch (error) {
      tellFailure(error, '提交失败')
      if (isFirstApplication(type) && getServerMessage(error) === STALE_CHOICE)
        await returnAfter(600, backData)
      return
    }
    tell(successText)
    if (type !== InvoiceApplyParamsType.Scan) await returnAfter(1000, backData)
    else if (isPageShown(key)) await toMyInvoice()
  })

  return (
    <InvoiceEditor
      start={start.data}
      whereToFind={configType === InvoiceConfigType.PosReceipt ? '提交申请后在“电子小票”查看' : undefined}
      onConfirm={submit.run}
    />
  )
}

export default withInvoicePage(InvoiceApply)
