import { showToast } from '@/platform/overlays/toast'
import { getServerMessage } from '@/session/requestErrorHandler'

/** As `requestErrorHandler`, for what takes a while to read. */
export const tellRefusal = (error: unknown) =>
  showToast({ title: getServerMessage(error) || '网络异常', duration: 2000 })
