import { showToast } from '@/platform/overlays/toast'
import { requestErrorHandler } from '@/session/requestErrorHandler'

/** For what takes a while to read. */
export const tellRefusal = (error: unknown) =>
  requestErrorHandler(error, undefined, (title) => showToast({ title, duration: 2000 }))
