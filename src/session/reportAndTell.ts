import { captureException } from '@/services/errorReporter'

import { requestErrorHandler } from './requestErrorHandler'

/** Reports a failed call, and tells the member of it: in the server's words where it has any. */
export function reportAndTell(error: unknown, fallback?: string) {
  captureException(error)
  requestErrorHandler(error, fallback)
}

/** With the words that most pages fall back on. */
export const tellCallFailure = (error: unknown) => reportAndTell(error, '接口错误')
