import { isAxiosError } from 'axios'

import { showToast } from '@/platform/overlays/toast'
import { getServerMessage, isAlreadyTold } from '@/session/requestErrorHandler'

/** The server's words or the channel's. Empty when the member has only closed the choice of a mode. */
export function getPaymentFailureMessage(error: unknown, fallback = '网络异常') {
  if (isAxiosError(error)) return getServerMessage(error) || fallback
  return error instanceof Error ? error.message : fallback
}

export function showPaymentFailure(error: unknown, fallback?: string) {
  const title = getPaymentFailureMessage(error, fallback)
  if (title && !isAlreadyTold(error)) showToast({ title })
}
