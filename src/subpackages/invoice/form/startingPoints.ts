import { getFrontInvoicesMine } from '@/services/invoices/memberInvoice'

/** `null` for a member who has none. */
export const getLatestInvoice = async () =>
  (await getFrontInvoicesMine({ page: 1, perPage: 10 })).data.result[0] ?? null
