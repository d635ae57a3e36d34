import { GoodsDisplayUnit } from '@/common/enums/product'
import { formatKiloGram } from '@/common/pure/prices'
import type { AfterSaleLine } from '@/store/records/afterSale'

/** How many can still be applied for. */
export const remainingOf = ({
  quantity,
  processQuantity,
}: {
  quantity: number
  processQuantity?: number | null
}) => quantity - (processQuantity ?? 0)

export const hasSomethingLeft = (line: AfterSaleLine) =>
  (line.combineItems?.length ? line.combineItems : [line]).some((item) => remainingOf(item) > 0)

export const weightText = (grams?: number | null, unit?: GoodsDisplayUnit | null) =>
  unit === GoodsDisplayUnit.Kg ? formatKiloGram(grams ?? 0) : `${grams ?? 0}g`
