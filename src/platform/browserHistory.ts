import { Platform } from 'react-native'

import { handleBack, hasBackHandler, onBackHandlersChange } from './back'
import { getCurrentPages, navigateBack, navigationRef } from './router'
import { joinUrl } from './url'

interface Entry {
  /** The address to the letter: the browser's own copy has its Chinese text and "%" rewritten. */
  url: string
  guard: boolean
}

const onWeb = Platform.OS === 'web' && typeof window !== 'undefined' && window.history !== undefined

/** The page that the browser's address names, so that a reload stays where it was. */
export function startUrl() {
  if (!onWeb) return '/'
  const kept = window.history.state as Partial<Entry> | null
  return kept?.url ?? window.location.pathname + window.location.search
}

const currentUrl = () => {
  const page = getCurrentPages().at(-1)
  return page ? joinUrl(page.route, page.params) : '/'
}

/**
 * Keeps one spare entry in the browser's history while there is something to close in the app.
 * The browser's Back uses it up, and closes the top overlay or page as Android's Back does.
 */
function keepHistory() {
  const url = currentUrl()
  const guard = hasBackHandler() || getCurrentPages().length > 1
  const guarded = (window.history.state as Partial<Entry> | null)?.guard === true
  const entry: Entry = { url, guard: guard || guarded }
  if (guard && !guarded) window.history.pushState(entry, '', url)
  else window.history.replaceState(entry, '', url)
}

export function startBrowserHistory() {
  if (!onWeb) return
  keepHistory()
  onBackHandlersChange(keepHistory)
  navigationRef.addListener('state', keepHistory)
  window.addEventListener('popstate', () => {
    if (handleBack()) keepHistory()
    else if (getCurrentPages().length > 1) void navigateBack()
    else window.history.back()
  })
}
