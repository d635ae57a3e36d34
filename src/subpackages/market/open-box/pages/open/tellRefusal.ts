import { isAxiosError } from 'axios'

import { captureException } from '@/services/errorReporter'
import { requestErrorHandler } from '@/session/requestErrorHandler'

export const codeOf = (error: unknown): number | undefined =>
  isAxiosError(error) ? (error.response?.data?.code ?? error.response?.status) : undefined

/** That nobody is logged in needs no words: the login page opens for it. */
export const tellRefusal = (error: unknown) =>
  codeOf(error) === 401 ? captureException(error) : requestErrorHandler(error, '接口错误')
