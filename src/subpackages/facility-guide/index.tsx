import { View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { SideColumn } from '@/features/mall/SideColumn'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import { getFacilityList, getFacilityTag } from '@/services/merchants/facility'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getImageUrlByGlobal } from '@/store/theme'

import { FacilityItem } from './FacilityItem'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/facility-guide/index': { subSiteId?: Id }
  }
}

/** A tag is chosen only together with its list, so the two always match. */
const withFacilities = async (tags: { id: number; name: string }[], tagId = tags[0]?.id) => ({
  tags,
  tagId,
  facilities: tagId === undefined ? [] : (await getFacilityList(tagId)).data,
})

async function loadGuide(_: AbortSignal, doubted?: { tagId?: number }) {
  const tags = (await getFacilityTag()).data
  return withFacilities(tags, tags.find(({ id }) => id === doubted?.tagId)?.id)
}

/** What the mall has beside its shops, by kind. */
function FacilityGuide() {
  const look = useLook()
  const { subSiteId } = usePageQuery<'/subpackages/facility-guide/index'>()
  const { data, failed, error, reload, change } = useLoad(loadGuide, [], requestErrorHandler)

  usePageHandlers({
    componentDidShow() {
      if (data && !subSiteId) void showLoadingWhile({ title: '加载中~' }, reload)
    },
  })

  if (failed) return <LoadFailure error={error} onRetry={reload} />
  if (!data) return <Skeleton loading title row={30} />
  const { tags, tagId, facilities } = data
  return (
    <View style={look.panes}>
      {tags.length > 0 && (
        <SideColumn
          form="tag"
          entries={tags}
          activeId={tagId}
          onChange={(id) => change(() => withFacilities(tags, id))}
        />
      )}
      <ScrollArea key={tagId} style={look.list} contentContainerStyle={look.cards}>
        {drawRows(facilities, (facility) => (
          <FacilityItem key={facility.id} facility={facility} />
        ))}
        {!facilities.length && <Empty picture={getImageUrlByGlobal('empty_search.png')} label="暂无设施" />}
      </ScrollArea>
    </View>
  )
}

const useLook = createLook(
  { panes: { flex: 1, flexDirection: 'row' }, list: { flex: 1 }, cards: { paddingBottom: 64 } },
  { panes: { borderTopWidth: 1, borderTopColor: '#000' } },
)

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(FacilityGuide))
