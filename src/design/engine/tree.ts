import type { PageType } from '@/common/enums/page'
import type { EventChannel } from '@/platform/events'

/** One element of a designed page, as the operator saved it. */
export interface ProtocolNode<Props = Record<string, unknown>> {
  type: string
  key: string
  props?: Props & { children?: ProtocolNode[]; show?: boolean }
}

/** What a designed page is made from: the parsed `config` of its record. */
export interface PageProtocol {
  version?: string
  body?: {
    navigationBar?: Record<string, unknown>
    share?: Record<string, unknown>
    tree?: ProtocolNode
    tabBar?: ProtocolNode
  }
}

/** What every decorated component is told about the page that it stands on, beside its own properties. */
export interface PageProps {
  pageType?: PageType
  /** The page's own channel: paged lists hear on it that the end of the page is near. */
  event?: EventChannel
}
