import {
  getNavigationBarOptions,
  getShareProtocol,
  parsePageDocument,
  transformProtocol,
} from '@/common/pure/pageDocument'
import type { NavigationBarOptions } from '@/page-shell/themedPage'
import type { DecorationPage } from '@/services/mall/page'
import type { ProtocolNode } from '@/store/slices/protocol'

import type { PageProtocol } from './tree'

/** A designed page, as far as it is read by the page itself. */
export interface DesignedPage {
  id?: number
  /** The title; it may be empty. */
  name: string
  tree: ProtocolNode
  navigationBar: NavigationBarOptions
  /** The title and picture of the page's share message. */
  share: { title?: string; imageUrl?: string }
  /** The bar at the foot of the page. */
  tabBar?: ProtocolNode
}

/** Fails when the record holds no design. */
export function readDesignedPage({
  id,
  name,
  config,
}: Pick<DecorationPage, 'name' | 'config'> & { id?: number }): DesignedPage {
  const document = parsePageDocument<PageProtocol>(config)
  const tree = transformProtocol(document)
  if (!tree) throw new Error(`The page "${name ?? ''}" has no design`)
  return {
    id,
    name: name ?? '',
    tree,
    navigationBar: getNavigationBarOptions(document),
    share: getShareProtocol(document),
    tabBar: document.body?.tabBar,
  }
}
