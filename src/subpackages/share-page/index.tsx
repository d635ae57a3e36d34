import { useState } from 'react'
import { Text, View } from 'react-native'

import { dateFormat } from '@/common/pure/dates'
import { isHtmlEmpty } from '@/common/pure/markup'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { PartFailure } from '@/components/states/PartFailure'
import { SideTab } from '@/features/games/SideTab'
import { Disabled } from '@/page-shell/disabled'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getImageUrlByGlobal } from '@/store/theme'

import { ActivityAccessLogs } from './ActivityAccessLogs'
import { ActivityDetailCard } from './ActivityDetailCard'
import { ActivityRewardRecords } from './ActivityRewardRecords'
import { ActivityRulePopup } from './ActivityRulePopup'
import { RewardRule } from './RewardRule'
import { recordItems, shownRulesOf } from './rules'
import { useSharePageActivity } from './useSharePageActivity'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/share-page/index': { id: Id }
  }
}

const USUAL_BACKGROUND = 'nubra-backend/share-page-activity/default-background-picture.png'

const timeText = (time: string | null) => dateFormat('YYYY.mm.dd HH:MM', time)

/** What a member earns by sharing one of the mall's pages, and who has come through it. */
function SharePageActivityDetailPage() {
  const look = useLook()
  const { id = '' } = usePageQuery<'/subpackages/share-page/index'>()
  const { activity, detail, subsite, takesPart, statistics, records, hasFailed, refresh } =
    useSharePageActivity(id)
  const [showRulePopup, setShowRulePopup] = useState(false)
  useLoadingIndicator(activity.loading)
  usePageHandlers({ onPullDownRefresh: refresh })

  if (!id) return <Empty picture={getImageUrlByGlobal('empty_invite.png')} label="页面缺少参数" />
  if (activity.failed) return <LoadFailure error={activity.error} onRetry={activity.reload} />
  if (!detail) return null
  return (
    <View style={look.page}>
      <BackgroundImage
        src={detail.backgroundPicture?.url || getImageUrlByGlobal(USUAL_BACKGROUND)}
        resizeMode="stretch"
      />
      {subsite && (
        <View style={look.subsite}>
          <ImagePlus src={getImageUrlByGlobal('location.svg')} style={look.pin} />
          <Text numberOfLines={1} style={look.subsiteName}>
            {subsite.subsiteName}
          </Text>
        </View>
      )}
      {!isHtmlEmpty(detail.description) && (
        <SideTab label="规则" top={24} onPress={() => setShowRulePopup(true)} />
      )}
      <ActivityDetailCard title="分享好友得奖励">
        {drawRows(shownRulesOf(detail), (rule) => (
          <RewardRule key={rule.eventType} rule={rule} page={detail.pageInfo} statistics={statistics} />
        ))}
        {hasFailed && <PartFailure text="分享进度加载失败" onRetry={refresh} />}
        <Text
          style={look.period}
        >{`活动时间：${timeText(detail.startTime)}-${timeText(detail.endTime)}`}</Text>
      </ActivityDetailCard>
      {subsite && takesPart && (
        <ActivityDetailCard title="好友浏览记录">
          <ActivityAccessLogs id={id} subsiteId={subsite.id} />
        </ActivityDetailCard>
      )}
      {records && recordItems(records).length > 0 && (
        <ActivityDetailCard title="已获得以下奖励">
          <ActivityRewardRecords records={records} />
        </ActivityDetailCard>
      )}
      {!!detail.description && (
        <ActivityRulePopup
          title="活动规则"
          heigth={600}
          description={detail.description}
          visible={showRulePopup}
          onClose={() => setShowRulePopup(false)}
        />
      )}
    </View>
  )
}

const useLook = createLook({
  /** The cards stand below the title that the background carries. */
  page: { flexGrow: 1, paddingTop: 340, paddingBottom: 60, rowGap: 28 },
  subsite: {
    position: 'absolute',
    top: 24,
    left: 24,
    maxWidth: 560,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 28,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  pin: { width: 28, height: 28 },
  subsiteName: { flexShrink: 1, fontSize: 24, color: '#333' },
  period: { marginTop: 20, fontSize: 22, color: '#999', textAlign: 'center' },
})

export default withBasicPage([Disabled.ShareTimeline])(SharePageActivityDetailPage)
