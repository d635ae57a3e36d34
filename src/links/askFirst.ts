import { getCurrentPages } from '@/platform/navigation/router'
import { showLoadingWhile } from '@/platform/overlays/loading'

let newest: symbol | undefined

/**
 * For a link that the back end has to answer for before it can lead anywhere. Gives nothing if the member has gone to
 * another page meanwhile, or has followed another such link: then this one ends.
 */
export async function askFirst<Answer>(ask: () => Promise<Answer>) {
  const getPage = () => getCurrentPages().at(-1)?.key
  const page = getPage()
  const own = (newest = Symbol('link'))
  const answer = await showLoadingWhile({ title: '加载中' }, ask)
  return own === newest && page === getPage() ? answer : undefined
}
