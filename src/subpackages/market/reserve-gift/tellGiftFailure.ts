import { captureException } from '@/services/errorReporter'
import { requestErrorHandler } from '@/session/requestErrorHandler'

export function tellGiftFailure(error: unknown) {
  captureException(error)
  requestErrorHandler(error, '接口错误')
}
