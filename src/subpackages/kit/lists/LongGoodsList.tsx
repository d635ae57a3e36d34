import { LongList } from '@/components/lists/LongList'

import { GoodsRow } from './GoodsRow'
import { goodsFrom } from './samples'

/** Scrolls as easily as a short one. */
export const LongGoodsList = ({ count }: { count: number }) => (
  <LongList
    rows={goodsFrom(0, count).map((goods) => (
      <GoodsRow key={goods.id} goods={goods} />
    ))}
  />
)
