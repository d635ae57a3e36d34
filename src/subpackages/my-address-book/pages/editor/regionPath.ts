import type { ParentRegion } from '@/services/mall/region'
import type { Region } from '@/store/slices/consignee'

const ROOT = 0

/** A stored path ends in a region without sub-regions. */
export const initRegions = (value: Region[]): ParentRegion[] =>
  value.map((region, level) => ({ hasChild: level < value.length - 1, ...region }))

export const isComplete = (path: ParentRegion[]) => path.length > 0 && !path.at(-1)!.hasChild

/** Of a complete path the last region can be exchanged: its siblings are offered. */
const aboveChoice = (path: ParentRegion[]) => (isComplete(path) ? path.slice(0, -1) : path)

export const getParentId = (path: ParentRegion[]) => aboveChoice(path).at(-1)?.id ?? ROOT

export const withRegion = (path: ParentRegion[], region: ParentRegion) => [...aboveChoice(path), region]
