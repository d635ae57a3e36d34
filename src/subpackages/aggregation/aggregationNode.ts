import type { ProtocolNode } from '@/store/slices/protocol'

export interface Tab {
  title: string
  /** A mall's own page, or a topic. */
  pageType: { params: { target: 'storePage' | 'topic'; id?: number } }
  /** The mall that the tab belongs to. */
  subsite: { id: number }
}

export interface AggregationProps {
  entities: Tab[]
  /** Of the selected title. */
  style?: { backgroundColor?: string }
  title?: { style?: { color?: string } }
}

/** What the page itself reads of its tree. */
export function findAggregation(tree: ProtocolNode) {
  const node = tree.props?.children?.find(({ type }) => type === 'aggregation')
  if (!node?.props) throw new Error('The aggregation page has no tabs')
  return node.props as unknown as AggregationProps
}
