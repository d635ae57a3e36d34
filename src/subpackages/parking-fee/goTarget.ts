import { oldSassNavigateTo } from '@/links/oldLinks'
import { captureException } from '@/services/errorReporter'
import type { OldLink } from '@/services/mall/popUpAd'

/** Follows a link of the carpark's configuration, and tells whether there was one. A broken text is none. */
export function goTarget(config?: string | null) {
  try {
    const link: OldLink | null = JSON.parse(config || 'null')
    return !!link && !oldSassNavigateTo(link.linkType, link.linkParams)
  } catch (error) {
    captureException(error)
    return false
  }
}
