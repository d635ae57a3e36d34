import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'

/** Where the note stood, for the tracking of its page. */
interface Origin {
  sensorNotePlate?: string
  sensorNoteLabel?: string
}

export const openNote = (id: Id, type?: string, origin?: Origin) =>
  appRouter.navigateTo({ url: pageUrl('/subpackages/content/pages/detail/index', { id, type, ...origin }) })
