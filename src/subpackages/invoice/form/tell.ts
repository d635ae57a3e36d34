import { showToast } from '@/platform/overlays/toast'
import { captureException } from '@/services/errorReporter'
import { getServerMessage, isAlreadyTold } from '@/session/requestErrorHandler'

export const tell = (title: string) => showToast({ title, duration: 3000 })

export function tellFailure(error: unknown, fallback: string) {
  captureException(error)
  if (!isAlreadyTold(error)) tell(getServerMessage(error) || fallback)
}
