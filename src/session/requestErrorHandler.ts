import { isAxiosError } from 'axios'

import { showToast } from '@/platform/overlays/toast'
import { toldFailures } from '@/services/request/errorMessages'

/** What the back end says of a call that it has refused. */
export const getServerMessage = (error: unknown): string | undefined =>
  isAxiosError(error) ? error.response?.data?.message : undefined

/** The number by which the back end tells its refusals apart. */
export const getServerCode = (error: unknown): number | undefined =>
  isAxiosError(error) ? error.response?.data?.code : undefined

/** After the dialog about a frozen account there is nothing more to say. */
export const isAlreadyTold = (error: unknown) => isAxiosError(error) && toldFailures.has(error)

/** Tells the member of a failed call, in the server's words where it has any. */
export function requestErrorHandler(error: unknown, fallback = '网络异常') {
  if (!isAlreadyTold(error)) showToast({ title: getServerMessage(error) || fallback })
}
