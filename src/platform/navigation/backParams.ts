import { eventCenter } from '../events'
import { isPageShown } from './pageLife'
import { pageEvent } from './pageStack'
import { getCurrentPages, navigateBack, type PageInstance } from './router'

type BackParams = Record<string, unknown>

/** What was left for each open page. */
const records = new Map<string, BackParams>()

function leaveFor({ key }: PageInstance, data: BackParams) {
  if (!records.has(key)) eventCenter.once(pageEvent(key, 'unload'), () => records.delete(key))
  records.set(key, { ...records.get(key), ...data })
}

/**
 * Leaves data for an open page, wherever the member is by now. A page that shows already gets them at once.
 *
 *     useLookAgain(takeWord)
 */
export function tellPage(page: PageInstance, data: BackParams) {
  if (!getCurrentPages().some(({ key }) => key === page.key)) return
  leaveFor(page, data)
  if (isPageShown(page.key)) eventCenter.trigger(pageEvent(page.key, 'told'))
}

/** A change has been made of which the page on top, that shows already, knows nothing yet. */
export function tellTopPage() {
  const page = getCurrentPages().at(-1)
  if (page) tellPage(page, {})
}

interface Options {
  /** How many pages below the top one. */
  num?: number
  data: BackParams
  success?: () => void
  /** False: only leaves the data. */
  isBack?: boolean
}

/** Leaves data for a page further down, which reads it when it shows again, and goes back to it. */
export function backWithParams({ num = 1, data, success, isBack = true }: Options) {
  const page = getCurrentPages().at(-(num + 1))
  if (!page) throw new Error(`There is no page ${num} below this one`)
  leaveFor(page, data)
  if (!isBack) return
  if (num > 0) void navigateBack({ delta: num, success })
  else success?.()
}

/** What other pages, or the page itself, have left for the page on top. */
export function getBackParams(): BackParams {
  const page = getCurrentPages().at(-1)
  return (page && records.get(page.key)) ?? {}
}

/** What is left for the page from which this one was opened. */
export function getOpenerParams({ key }: PageInstance): BackParams {
  const pages = getCurrentPages()
  const opener = pages[pages.findIndex((page) => page.key === key) - 1]
  return (opener && records.get(opener.key)) ?? {}
}

/** Changes what is left for the page on top. A page resets each flag that it has acted on. */
export function refreshCurrPageData(data: BackParams) {
  const page = getCurrentPages().at(-1)
  if (page) leaveFor(page, data)
}
