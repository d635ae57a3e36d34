import { dateFormat } from '@/common/pure/dates'

/** As the lists of things to invoice write a time. The back end says "-" for one that it doesn't know. */
export const formatInvoiceTime = (time?: string | null) =>
  time && time !== '-' ? dateFormat('YYYY.mm.dd HH:MM:SS', time) : time
