import { captureException } from '@/services/errorReporter'
import { getFrontInvoicesMine } from '@/services/invoices/memberInvoice'

/** A form can be filled in without what it would have begun with. */
export const orNothing = <Value>(asked: Promise<Value>) =>
  asked.catch((error) => {
    captureException(error)
    return undefined
  })

/** `null` for a member who has none. */
export const getLatestInvoice = async () =>
  (await getFrontInvoicesMine({ page: 1, perPage: 10 })).data.result[0] ?? null
