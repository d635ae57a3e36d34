import { getCurrentPageKey } from '@/platform/navigation/navigation'
import { showLoadingWhile } from '@/platform/overlays/loading'

/**
 * The points that a draw costs by now: the page may have been open for long. Missing when the member has left it
 * meanwhile, who must not be asked for them on another page.
 */
export async function askPrice(load: () => Promise<number>) {
  const page = getCurrentPageKey()
  const price = await showLoadingWhile({ title: '加载中' }, load)
  return getCurrentPageKey() === page ? price : undefined
}
