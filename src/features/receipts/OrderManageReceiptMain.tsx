import { useEffect } from 'react'

import type { EventChannel } from '@/platform/events'
import { Events } from '@/store/events'

import { ReceiptList } from './ReceiptList'
import { useReceipts } from './useReceipts'

/** The order hub's tab of till receipts. */
export function OrderManageReceiptMain({ event }: { event: EventChannel }) {
  const receipts = useReceipts()
  const { readAgain } = receipts.list
  useEffect(() => {
    event.on(Events.OrderManageDidShow, readAgain)
    return () => void event.off(Events.OrderManageDidShow, readAgain)
  }, [event, readAgain])
  return <ReceiptList {...receipts} />
}
