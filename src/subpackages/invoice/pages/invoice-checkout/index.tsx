import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { BeginAt } from '@/page-shell/BeginAt'
import { navigateBack } from '@/platform/navigation/router'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { updateInvoice } from '@/session/checkout/checkout'
import { updateInternalPurchaseInvoice } from '@/session/checkout/internalPurchase'
import type { CheckoutInvoice } from '@/store/records/checkout'
import { dispatch, useStore } from '@/store/store'
import { getCheckoutPathByTenant } from '@/store/tenant'

import { InvoiceEditor } from '../../form/InvoiceEditor'
import { NoInvoices } from '../../InvoiceCenterEmptyView'
import { withInvoicePage } from '../../withInvoicePage'
import { isOnPaper, loadChoiceStart, withChoice } from './checkoutChoice'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/invoice/pages/invoice-checkout/index': {
      activityType?: string
      pageName?: string
      orderType?: string
      activityId?: Id
      groupBuyingId?: Id
    }
  }
}

/** Chooses the invoice of an order that is not placed yet. The choice is sent with the order, not from here. */
function InvoiceCheckout() {
  const { activityType, pageName, orderType, activityId, groupBuyingId } =
    usePageQuery<'/subpackages/invoice/pages/invoice-checkout/index'>()
  const isInternal = activityType === 'internal-purchase'
  const invoice = useStore(
    (state) => (isInternal ? state.internalPurchase.checkout : state.checkout.entity)?.invoice,
  )
  // As after a reload in a browser.
  const [isOpenedAlone] = useState(!invoice)
  // The checkout may still be filling in its defaults, of which the type is one.
  const start = useLoad(
    !!invoice && (() => loadChoiceStart(invoice, pageName === 'myCheckout')),
    [!invoice?.newInvoiceType],
    captureException,
    { keep: true },
  )

  const confirm = useAction((chosen: CheckoutInvoice) => {
    dispatch(isInternal ? updateInternalPurchaseInvoice(chosen) : updateInvoice(chosen))
    return () => navigateBack()
  })

  if (isOpenedAlone)
    return <BeginAt url={pageUrl(getCheckoutPathByTenant(), { orderType, activityId, groupBuyingId })} />
  if (!invoice) return <NoInvoices text="暂无订单信息" />
  return (
    <InvoiceEditor
      start={start.data}
      titleOnly={isOnPaper(invoice)}
      toggleColor="#666"
      onConfirm={(values) => confirm.run(withChoice(invoice, values))}
    />
  )
}

export default withInvoicePage(InvoiceCheckout)
