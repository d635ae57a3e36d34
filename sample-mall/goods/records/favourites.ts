import { createMarks } from '../../marks'
import { memberIds } from '../../member/memberIds'
import { goodsIdOf } from './goods'
import { productIds as ids } from './productIds'

const kept = [
  ids.tulips,
  ids.dress,
  ids.flashRunning,
  ids.soldOut,
  ids.offShelf,
  ids.thin,
  ids.long,
  ...Array.from({ length: 23 }, (_, index) => 2101 + index),
]

/** The goods that members keep, by goods id. */
export const favourites = createMarks({ [memberIds.linXia]: kept.map((id) => goodsIdOf(id)) })
