import { captureException } from '@/services/errorReporter'
import { requestErrorHandler } from '@/session/requestErrorHandler'

export function tellFailure(error: unknown, fallback = '请求失败') {
  captureException(error)
  requestErrorHandler(error, fallback)
}
