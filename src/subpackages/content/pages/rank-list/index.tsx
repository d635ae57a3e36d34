import { useState } from 'react'
import { Text, View } from 'react-native'

import { TopsType } from '@/common/enums/content'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThrottled } from '@/components/hooks/useThrottled'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { openNote } from '@/features/content/openNote'
import { Disabled } from '@/page-shell/disabled'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { getNotesTops, type NoteTopsItem } from '@/services/content/creatorData'

import { CreatorTabs } from '../../components/creator/CreatorTabs'
import { figureLines } from '../../components/creator/figureLines'
import { HintPopup } from '../../components/creator/HintPopup'
import { useCreator } from '../../components/creator/useCreator'
import { FoldedEntries } from '../../components/ranking/FoldedEntries'
import { RankedEntry } from '../../components/ranking/RankedEntry'

const tabs = [
  { id: TopsType.MyBrand, name: '我的品牌' },
  { id: TopsType.AllBrand, name: '全部品牌' },
]

const drawEntry = (note: NoteTopsItem) => (
  <RankedEntry
    key={note.id}
    rank={note.rank}
    title={note.title}
    lines={figureLines(note)}
    avatar={note.authorAvatar}
    avatarSize={80}
    onPress={() => openNote(note.id, note.contentType)}
  />
)

/** How the notes of a creator's merchant do, among themselves and in the whole mall. */
function ContentRankList() {
  const look = useLook()
  const { check, leave } = useCreator()
  const creator = check.data
  const [topsType, setTopsType] = useState(TopsType.MyBrand)
  const [isExpanded, setExpanded] = useState(false)
  const toggle = useThrottled(() => setExpanded(!isExpanded), 2000)
  const tops = useLoad(!!creator && (() => getNotesTops({ ...creator, topsType })), [topsType])
  useLoadingIndicator(tops.loading)
  const myTops = tops.data?.myTops ?? []
  const allTops = tops.data?.merchantTops ?? []

  if (check.failed) return <LoadFailure error={check.error} onRetry={check.reload} />
  return (
    <>
      <CreatorTabs tabs={tabs} current={topsType} mark="bar" onChange={setTopsType} />
      <ScrollArea key={topsType}>
        <VorlinSupportWrapper>
          <ThemeButton role="heading" tabIndex={-1} style={look.banner}>
            <Text style={look.bannerText}>
              本周品牌在平台共发布笔记
              <Text style={look.count}> {tops.data?.weekPublishCount ?? '--'} </Text>篇
            </Text>
          </ThemeButton>
          {tops.failed && <LoadFailure error={tops.error} onRetry={tops.reload} />}
          {myTops.length > 0 && (
            <View style={look.card}>
              <Text role="heading" style={look.heading}>{`我的笔记(${myTops.length})`}</Text>
              <FoldedEntries isExpanded={isExpanded} onToggle={toggle}>
                {myTops.map(drawEntry)}
              </FoldedEntries>
            </View>
          )}
          {allTops.length > 0 && (
            <View style={look.card}>
              <Text role="heading" style={look.heading}>
                总排行榜
              </Text>
              {allTops.map(drawEntry)}
            </View>
          )}
        </VorlinSupportWrapper>
      </ScrollArea>
      <HintPopup isPopupOpened={creator === null} onClose={leave} />
    </>
  )
}

const useLook = createLook(
  {
    banner: { minHeight: 140, margin: 24, marginBottom: 0, borderRadius: 12, pointerEvents: 'none' },
    bannerText: { fontSize: 28, color: '#fff' },
    count: { fontSize: 56, fontWeight: 600 },
    card: {
      margin: 24,
      marginBottom: 0,
      padding: 24,
      paddingBottom: 8,
      borderRadius: 24,
      backgroundColor: '#fff',
    },
    heading: { fontSize: 32, fontWeight: 600, color: '#000' },
  },
  { bannerText: { color: '#000' } },
)

export default withBasicPage([Disabled.Share, Disabled.ShareTimeline])(
  withBasicTheme({ page: { enableBackgroundImage: true } })(ContentRankList),
)
