import { useState } from 'react'
import { Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { PartFailure } from '@/components/states/PartFailure'
import { openNote } from '@/features/content/openNote'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getRanking, getRankingList, getTopicDetail, type TopicRankingNote } from '@/services/content/topic'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { FoldedEntries } from '../../components/ranking/FoldedEntries'
import { RankedEntry } from '../../components/ranking/RankedEntry'
import { ActivityBanner } from './ActivityBanner'
import { getMillionNum } from './getMillionNum'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/content/pages/topic-activities-user-list/index': { id: Id; topicId: Id; isJoin?: string }
  }
}

/** One topic activity: the member's own places in it, and the ranking of all its notes. */
function TopicRanking() {
  const look = useLook()
  const { id = '', topicId = '' } =
    usePageQuery<'/subpackages/content/pages/topic-activities-user-list/index'>()
  const memberId = useStore((state) => state.member.entity?.id)
  const activity = useLoad(async () => (await getTopicDetail({ id, topicId })).data)
  const own = useLoad(async () => (await getRanking({ id, topicId, memberId })).data)
  const ranking = usePagedList(
    async (page) => (await getRankingList({ id, topicId, perPage: 10, page })).data,
  )
  useLoadingIndicator(ranking.loading || ranking.status === LoadingStatusEnum.Loading, { title: '正在加载' })

  return (
    <PagedList
      list={ranking}
      keyOf={({ noteId }) => noteId}
      renderRow={(note) => (
        <View style={look.block}>
          <Entry {...note} />
        </View>
      )}
      placeholder={null}
      empty={<Empty picture={getImageUrlByGlobal('icon_empty_topic.png')} label="还没有笔记上榜" />}
      header={
        <>
          {activity.failed && <PartFailure text="活动加载失败" onRetry={activity.reload} />}
          {!!activity.data && <ActivityBanner {...activity.data} />}
          {own.failed && <PartFailure text="我的笔记加载失败" onRetry={own.reload} />}
          {!!own.data?.length && <OwnNotes notes={own.data} />}
          <View style={look.divider} />
          <Text role="heading" style={[look.block, look.heading]}>
            排行榜
          </Text>
        </>
      }
    />
  )
}

function OwnNotes({ notes }: { notes: TopicRankingNote[] }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const [isExpanded, setExpanded] = useState(false)
  return (
    <View style={look.block}>
      <Text role="heading" style={look.heading}>
        我的笔记<Text style={{ color: primary }}>{`（${notes.length}）`}</Text>
      </Text>
      <FoldedEntries isExpanded={isExpanded} onToggle={() => setExpanded(!isExpanded)}>
        {drawRows(notes, (note) => (
          <Entry key={note.noteId} {...note} />
        ))}
      </FoldedEntries>
    </View>
  )
}

function Entry(note: TopicRankingNote) {
  const [views = '', likes = '', comments = '', forwards = ''] = [
    note.viewsNum,
    note.lickedNum,
    note.commentNum,
    note.forwardNum,
  ].map(getMillionNum)
  return (
    <RankedEntry
      rank={note.noteRank}
      title={note.title}
      lines={[`浏览 ${views} 点赞 ${likes} 评论 ${comments} 转发 ${forwards}`]}
      avatar={note.avatar}
      avatarSize={36}
      onPress={() => openNote(note.noteId, note.contentType)}
    />
  )
}

const useLook = createLook(
  {
    block: { paddingHorizontal: 32 },
    heading: { paddingTop: 32, paddingBottom: 8, fontSize: 32, fontWeight: 600, color: '#000' },
    divider: { height: 16, backgroundColor: '#f6f6f6' },
  },
  { divider: { height: 1, backgroundColor: '#000' } },
)

export default withBasicPage([Disabled.Share, Disabled.ShareTimeline])(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(TopicRanking),
)
