import { LongList } from '@/components/lists/LongList'

import { GoodsRow } from './GoodsRow'
import { goodsFrom } from './samples'

/** Scrolls as easily as a short one. */
export const LongGoodsList = ({ count }: { count: number }) => (
  <LongList
    rows={goodsFrom(0, count)}
    keyOf={({ id }) => id}
    renderRow={(goods) => <GoodsRow goods={goods} />}
  />
)
