import { showToast } from '@/platform/overlays/toast'
import { getServerMessage, isAlreadyTold } from '@/session/requestErrorHandler'

/** As `requestErrorHandler`, for what takes a while to read. */
export function tellRefusal(error: unknown) {
  if (!isAlreadyTold(error)) showToast({ title: getServerMessage(error) || '网络异常', duration: 2000 })
}
