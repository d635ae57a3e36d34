import { isAxiosError } from 'axios'

import { showToast } from '@/platform/overlays/toast'

/** What the back end says of a call that it has refused. */
export const getServerMessage = (error: unknown): string | undefined =>
  isAxiosError(error) ? error.response?.data?.message : undefined

/** Tells the member of a failed call, in the server's words where it has any. */
export function requestErrorHandler(error: unknown, fallback = '网络异常') {
  showToast({ title: getServerMessage(error) || fallback })
}
