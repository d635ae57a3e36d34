import type { PageType } from '@/common/enums/page'
import type { NavigationBarOptions } from '@/page-shell/themedPage'
import type { EventChannel } from '@/platform/events'
import type { ProtocolNode } from '@/store/slices/protocol'

/** What a designed page is made from: the parsed `config` of its record. */
export interface PageProtocol {
  version?: string
  body?: {
    navigationBar?: NavigationBarOptions
    share?: { title?: string; imageUrl?: string }
    tree?: ProtocolNode
    /** The bar at the foot of the page, or of the whole app. */
    tabBar?: ProtocolNode
  }
}

/** What every decorated component is told about the page that it stands on, beside its own properties. */
export interface PageProps {
  pageType?: PageType
  /** The page's own channel: paged lists hear on it that the end of the page is near. */
  event?: EventChannel
}
