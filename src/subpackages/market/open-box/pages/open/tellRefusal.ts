import { isAxiosError } from 'axios'

import { captureException } from '@/services/errorReporter'
import { tellCallFailure } from '@/session/reportAndTell'

export const codeOf = (error: unknown): number | undefined =>
  isAxiosError(error) ? (error.response?.data?.code ?? error.response?.status) : undefined

/** That nobody is logged in needs no words: the login page opens for it. */
export const tellRefusal = (error: unknown) =>
  codeOf(error) === 401 ? captureException(error) : tellCallFailure(error)
