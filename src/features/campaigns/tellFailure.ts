import { captureException } from '@/services/errorReporter'
import { requestErrorHandler } from '@/session/requestErrorHandler'

/** Reports a failed call of a campaign, and shows it in the server's words. */
export function tellFailure(error: unknown) {
  captureException(error)
  requestErrorHandler(error, '接口错误')
}
