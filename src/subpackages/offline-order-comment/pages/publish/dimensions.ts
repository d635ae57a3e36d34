import type { OfflineOrderComment } from '@/services/receipts/offlineOrderComment'

export interface Dimension {
  id: string
  name: string
  discontentOptions: { id: string; name: string }[]
  satisfiedOptions: { id: string; name: string }[]
}

/** The back end keeps ids as they come and shows them again as labels, so they are the words themselves. */
const named = (name: string) => ({ id: name, name })

const dimension = (name: string, discontent: string[], satisfied: string[]): Dimension => ({
  ...named(name),
  discontentOptions: discontent.map(named),
  satisfiedOptions: satisfied.map(named),
})

export const dimensions = [
  dimension('商品质量', ['做工一般', '款式太少', '价格偏高'], ['品质很好', '款式丰富', '物有所值']),
  dimension('服务态度', ['不够热情', '不够专业', '等待太久'], ['热情周到', '专业耐心', '结账很快']),
  dimension('购物环境', ['不够整洁', '拥挤嘈杂', '不好找'], ['干净整洁', '宽敞舒适', '陈列好看']),
]

export interface Verdict {
  starScore?: number
  /** In the order chosen. They stay when another score shows other options. */
  tags?: string[]
}

/** By the id of the dimension. */
export type Verdicts = Partial<Record<string, Verdict>>

export function optionsOf({ discontentOptions, satisfiedOptions }: Dimension, { starScore }: Verdict) {
  if (!starScore) return []
  return starScore <= 3 ? discontentOptions : satisfiedOptions
}

export const toggleTag = ({ tags = [], ...verdict }: Verdict, tag: string): Verdict => ({
  ...verdict,
  tags: tags.includes(tag) ? tags.filter((other) => other !== tag) : [...tags, tag],
})

export const findUnscored = (verdicts: Verdicts) => dimensions.find(({ id }) => !verdicts[id]?.starScore)

export const toCommentItems = (verdicts: Verdicts): OfflineOrderComment['commentItems'] =>
  dimensions.map(({ id }) => ({ name: id, starScore: 0, ...verdicts[id] }))
