import { getCurrentPages } from '@/platform/navigation/router'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { requestErrorHandler } from '@/session/requestErrorHandler'

let newest: symbol | undefined

/**
 * For a link that the back end has to answer for before it can lead anywhere. The member is told of a failure. Gives
 * nothing then, nor if the member has gone to another page meanwhile, or has followed another such link: this one ends.
 */
export async function askFirst<Answer>(ask: () => Promise<Answer>) {
  const getPage = () => getCurrentPages().at(-1)?.key
  const page = getPage()
  const own = (newest = Symbol('link'))
  try {
    const answer = await showLoadingWhile({ title: '加载中' }, ask)
    // A notification may be followed before the app's window has a page.
    return own === newest && (!page || page === getPage()) ? answer : undefined
  } catch (error) {
    requestErrorHandler(error)
    return undefined
  }
}
