import { GoodsDisplayUnit } from '@/common/enums/product'
import { formatKiloGram } from '@/common/pure/prices'
import type { AfterSaleLine } from '@/store/records/afterSale'

/** How many can still be applied for. */
export const remainingOf = ({
  quantity,
  processQuantity,
}: {
  quantity: number | null
  processQuantity?: number | null
}) => (quantity ?? 0) - (processQuantity ?? 0)

export const hasSomethingLeft = (line: AfterSaleLine) =>
  (line.combineItems?.length ? line.combineItems : [line]).some((item) => remainingOf(item) > 0)

/** "x2". One that is not known has no text. */
export const countText = (count?: number | string | null) => (count == null ? undefined : `x${count}`)

export const weightText = (grams?: number | null, unit?: GoodsDisplayUnit | null) =>
  unit === GoodsDisplayUnit.Kg ? formatKiloGram(grams ?? 0) : `${grams ?? 0}g`
