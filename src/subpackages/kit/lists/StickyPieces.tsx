/*
 * Shows two tab bars that stick while adverts and a waterfall of goods scroll by. The direct
 * children of `StickyScrollView` scroll in the order written, and those wrapped in a sticky item
 * are the ones that stay. The place chosen in the first bar decides which goods the waterfall
 * gets.
 */
import { useState } from 'react'
import { View } from 'react-native'

import { TabLabelStyleEnum, Tabs } from '@/components/bars/Tabs'
import { StickyScrollView } from '@/components/lists/StickyScrollView'
import { StickyScrollViewItem } from '@/components/lists/StickyScrollViewItem'
import { WaterFall } from '@/components/lists/WaterFall'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'

import { GoodsCard } from './GoodsRow'
import { adverts, goodsFrom } from './samples'

/**
 * The id is the position in the array. The goods are worked out from it, so moving a name also
 * changes what its tab shows.
 */
const places = ['推荐', '餐饮', '服饰', '美妆', '数码', '亲子', '家居', '运动'].map((name, id) => ({
  id,
  name,
}))
const orders = ['综合', '销量', '价格', '新品'].map((name, id) => ({ id, name }))

/** Two bars that stay at the top, one below the other. */
export function StickyPieces() {
  const look = useLook()
  // `Tabs` may hand back text or a number, which is why the id goes through `Number` before the
  // sum. Place 2 starts at 2 × 3 = 6 and shows goods 6 to 29, while place 0 shows 0 to 23.
  const [place, setPlace] = useState<number | string>(0)
  const [order, setOrder] = useState<number | string>(0)
  return (
    <StickyScrollView>
      <ImagePlus src={adverts[1]!.picture} mode="widthFix" style={look.advert} />
      <StickyScrollViewItem stickyEnabled>
        <Tabs items={places} currentId={place} onSwitchTab={setPlace} />
      </StickyScrollViewItem>
      <ImagePlus src={adverts[2]!.picture} mode="widthFix" style={look.advert} />
      <StickyScrollViewItem stickyEnabled>
        <Tabs items={orders} currentId={order} onSwitchTab={setOrder} labelStyle={TabLabelStyleEnum.Two} />
      </StickyScrollViewItem>
      <View style={look.goods}>
        <WaterFall>
          {goodsFrom(Number(place) * 3, 24).map((goods) => (
            <GoodsCard key={goods.id} goods={goods} />
          ))}
        </WaterFall>
      </View>
    </StickyScrollView>
  )
}

/**
 * 702 and two margins of 24 make 750, and the goods are padded by the same 24, so their edges line
 * up with the adverts.
 */
const useLook = createLook({
  advert: { width: 702, marginHorizontal: 24, borderRadius: 20 },
  goods: { padding: 24 },
})
