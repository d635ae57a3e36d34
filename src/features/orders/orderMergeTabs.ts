import type { PageConfigCode } from '@/common/enums/setting'
import type { CommonSetting } from '@/store/slices/systemConfig'

export interface OrderMergeTab<Type extends string = string> {
  orderType: Type
  name?: string | null
  /** The operator's own word for it. */
  alias?: string | null
  status?: boolean | number | null
  sequence?: number | null
  /** Of the invoice hub's receipts. */
  supportScanCodeForInvoicing?: boolean | null
}

function readList(text: string) {
  try {
    const list: unknown = JSON.parse(text)
    return Array.isArray(list) ? (list as (OrderMergeTab | null)[]) : []
  } catch {
    return []
  }
}

/** The tabs that the operator shows on a page, the highest sequence first. */
export function getOrderMergeTabSequences(setting: CommonSetting | null, code: PageConfigCode) {
  return readList(setting?.pageConfigs?.find((config) => config.code === code)?.value ?? '')
    .filter((tab): tab is OrderMergeTab => !!tab && !!(tab.status ?? true))
    .sort((one, other) => (other.sequence ?? 0) - (one.sequence ?? 0))
}
