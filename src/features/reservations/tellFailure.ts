import { showToast } from '@/platform/overlays/toast'
import { getServerMessage, isAlreadyTold } from '@/session/requestErrorHandler'

/** In the server's words, else in the failure's own, else in those given. */
export function tellFailure(error: unknown, fallback: string) {
  const own = error instanceof Error ? error.message : ''
  if (!isAlreadyTold(error)) showToast({ title: getServerMessage(error) || own || fallback })
}
