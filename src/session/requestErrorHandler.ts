import { isAxiosError } from 'axios'

import { MemberError } from '@/platform/MemberError'
import { showToast } from '@/platform/overlays/toast'
import { captureException } from '@/services/errorReporter'
import { getServerMessage, isAnswerLost, NO_NETWORK, toldFailures } from '@/services/request/errorMessages'

/**
 * What the member reads of a failure: the server's words, else those of a `MemberError`, else the page's own `text`.
 * That mostly blames the server or the mall, so a call that has met neither is told as a missing network. What any
 * other error says is for the report alone. Empty where the member needs no message, or has had one.
 */
export function getFailureText(error: unknown, text?: string) {
  if (error instanceof MemberError) return error.message || text
  if (toldFailures.has(error as object)) return undefined
  if (isAnswerLost(error) && !error.response) return NO_NETWORK
  return getServerMessage(error) || text || '网络异常'
}

/** Reports a failure and tells the member of it, in a toast unless the page has another place for the words. */
export function requestErrorHandler(
  error: unknown,
  text?: string,
  tell: (words: string) => unknown = (title) => showToast({ title }),
) {
  // The client has reported failed calls itself, and it is no fault when the member ends something.
  if (!isAxiosError(error) && !(error instanceof MemberError)) captureException(error)
  const words = getFailureText(error, text)
  if (words) tell(words)
}
