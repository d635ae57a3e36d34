import { isAxiosError } from 'axios'

import { showToast } from '@/platform/toast'

/** Tells the member of a failed call, in the server's words where it has any. */
export function requestErrorHandler(error: unknown, fallback = '网络异常') {
  const message = isAxiosError(error) ? error.response?.data?.message : undefined
  showToast({ title: message || fallback })
}
