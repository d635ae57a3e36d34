/*
 * Shows goods cards in a list that loads page by page, under tabs with counts.
 */
import { useState } from 'react'
import { View } from 'react-native'

import { MessageTabs } from '@/components/bars/MessageTabs'
import { ScrollList } from '@/components/lists/ScrollList'
import { createLook } from '@/components/look'

import { GoodsCard } from './GoodsRow'
import { loadGoods } from './samples'

/**
 * `index` is what the bar hands to `onChange`, and the first selected tab must be one of these
 * values.
 */
const tabs = [
  { index: 'newest', content: '最新', tip: 7 },
  { index: 'hottest', content: '最热', tip: 128 },
]

export function Notes() {
  const look = useLook()
  // Also the key of the list. A switch therefore mounts a new `ScrollList`, which drops the loaded
  // rows and starts its paging afresh.
  const [tab, setTab] = useState('newest')
  return (
    <>
      <MessageTabs tabs={tabs} index={tab} onChange={setTab} tabStyle={look.tabs} />
      <ScrollList
        key={tab}
        loadPage={loadGoods}
        empty={null}
        renderItem={(goods) => (
          <View key={goods.id} style={look.note}>
            <GoodsCard goods={goods} />
          </View>
        )}
      />
    </>
  )
}

/**
 * Padding of 8 on either side puts neighbours 16 apart, the same as the space below each card.
 */
const useLook = createLook({
  tabs: { justifyContent: 'flex-start', gap: 24 },
  note: { paddingHorizontal: 8, paddingBottom: 16 },
})
