/*
 * Shows what a list or page displays when it has no content to draw: a skeleton, the footers of a
 * paged list and an empty state. Nothing is loaded here, and the states are fixed by props so that
 * they stay in view.
 */
import { View } from 'react-native'

import { LoadingStatusEnum, LoadMore } from '@/components/lists/LoadMore'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { Skeleton } from '@/components/states/Skeleton'
import { showToast } from '@/platform/overlays/toast'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { getImageUrlByGlobal } from '@/store/theme'

import { Section } from '../Section'

/**
 * The first `LoadMore` gets no status and so shows its default one. Its tap only raises a toast,
 * and the footer doesn't change to loading.
 */
export function Placeholders() {
  const look = useLook()
  return (
    <ScrollArea contentContainerStyle={look.page}>
      <Section title="内容还在加载">
        <View style={look.skeleton}>
          <Skeleton loading title row={6} />
        </View>
      </Section>
      <Section title="列表的末尾">
        <LoadMore onClick={() => showToast({ title: '加载下一页' })} />
        <LoadMore status={LoadingStatusEnum.Loading} />
        <LoadMore status={LoadingStatusEnum.NoMore} noMoreText="没有更多数据了" />
      </Section>
      <Section title="没有内容">
        <Empty picture={getImageUrlByGlobal('empty-search.png')} label="没有找到相关商品" />
      </Section>
    </ScrollArea>
  )
}

const useLook = createLook({ page: { padding: 24, gap: 24 }, skeleton: { height: 360 } })
