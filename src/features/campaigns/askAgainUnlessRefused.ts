import { isRefusal } from '@/services/request/errorMessages'
import { requestErrorHandler } from '@/session/requestErrorHandler'

/** A friend's link asks its question again, such as after a login, unless the back end has said no to the answer. */
export const askAgainUnlessRefused = (askAgain: () => void) => (error: unknown) => {
  requestErrorHandler(error, '接口错误')
  if (!isRefusal(error)) askAgain()
}
