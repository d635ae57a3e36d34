/*
 * Shows a pager of full-size videos that lengthens itself as the end comes near. The number of
 * items is the only state, and the items are made anew from it on each render. The pager tells
 * each item whether it is the current one, and that decides if its player is active.
 */
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'

import { createLook } from '@/components/look'
import { FeedPager } from '@/components/video/FeedPager'
import { Player } from '@/components/video/Player'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { pictureStore } from '@/store/settings'

import { goodsFrom } from '../lists/samples'

/**
 * Both the first number of items and the step. It has to stay above 1, because the pager opens at
 * index 1.
 */
const PER_PAGE = 5

/** Videos without end. It opens at the second one. */
function Feed() {
  const look = useLook()
  // Grows from 5 to 10 to 15. `goodsFrom` depends only on its arguments, so the items already
  // there keep their place and content.
  const [count, setCount] = useState(PER_PAGE)
  return (
    <FeedPager
      items={goodsFrom(0, count)}
      initialIndex={1}
      onNearEnd={() => setCount(count + PER_PAGE)}
      renderItem={({ name }, { index, isCurrent }) => (
        <>
          <Player src={`${pictureStore}/films/mall.mp4`} active={isCurrent} style={StyleSheet.absoluteFill} />
          <Text role="heading" style={look.name}>{`第 ${index + 1} 条 ${name}`}</Text>
        </>
      )}
    />
  )
}

const useLook = createLook({
  name: { position: 'absolute', left: 32, bottom: 80, fontSize: 32, color: '#fff' },
})

export default withBasicPage()(Feed)
