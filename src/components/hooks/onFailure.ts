import { requestErrorHandler } from '@/session/requestErrorHandler'

/** What follows a failure: work of the page's own, or its text for the member where the server has none. */
export type OnFailure = string | ((error: unknown) => void)

export const answerFailure = (error: unknown, onFailure: OnFailure) =>
  typeof onFailure === 'string' ? requestErrorHandler(error, onFailure) : onFailure(error)
