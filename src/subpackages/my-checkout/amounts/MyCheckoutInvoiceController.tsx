import { useEffect } from 'react'

import { ResponseCheckoutInvoiceShowStatus } from '@/common/enums/order'
import { useThrottled } from '@/components/hooks/useThrottled'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { captureException } from '@/services/errorReporter'
import { updateInvoice } from '@/session/checkout/checkout'
import { getDefaultInvoice } from '@/session/checkout/invoiceDefaults'
import type { CheckoutInvoice } from '@/store/records/checkout'
import { dispatch, getState } from '@/store/store'

import { prepare } from '../preparations'
import { describeInvoice } from './describeInvoice'
import { MyCheckoutClickBar } from './MyCheckoutClickBar'

const readInvoice = () => getState().checkout.entity?.invoice

async function fillInDefaults() {
  const offered = readInvoice()
  if (!offered) return
  const filled = await getDefaultInvoice(offered, { withEmail: true })
  // What the member has chosen meanwhile, or another delivery has brought, is newer.
  if (readInvoice() === offered) dispatch(updateInvoice(filled))
}

interface Props {
  invoice: CheckoutInvoice
  activityType?: string
}

/** Shows which invoice the order gets. The page that it opens writes the member's choice into the checkout. */
export function MyCheckoutInvoiceController({ invoice, activityType }: Props) {
  useEffect(() => {
    prepare(fillInDefaults()).catch(captureException)
  }, [])

  const ownQuery = usePageQuery()
  const openChoice = useThrottled(() => {
    // The checkout's own query only leads back to it, if a browser loads the choice anew.
    const query = { ...ownQuery, type: invoice.showStatus, activityType, pageName: 'myCheckout' }
    appRouter.navigateTo({ url: pageUrl('/subpackages/invoice/pages/invoice-checkout/index', query) })
  }, 2000)

  const isOffered = invoice.showStatus !== ResponseCheckoutInvoiceShowStatus.NotSupport
  return (
    <MyCheckoutClickBar
      label="发票"
      value={describeInvoice(invoice)}
      onClick={isOffered ? openChoice : undefined}
    />
  )
}
