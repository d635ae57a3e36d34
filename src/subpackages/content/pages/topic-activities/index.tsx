import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { getTopicList, type TopicActivity } from '@/services/content/topic'

/** The mall's topics whose notes are ranked. */
function TopicActivities() {
  const look = useLook()
  const activities = usePagedList(async (page) => (await getTopicList({ perPage: 10, page })).data)
  useLoadingIndicator(activities.loading || activities.status === LoadingStatusEnum.Loading, {
    title: '正在加载',
  })
  return (
    <>
      <View style={look.head}>
        <Text role="heading" style={look.heading}>
          热门话题榜
        </Text>
        <Text style={look.line}>看看大家都参与什么热门话题吧！</Text>
      </View>
      <PagedList
        list={activities}
        keyOf={({ id }) => id}
        renderRow={(activity) => <ActivityRow {...activity} />}
        placeholder={null}
        empty={null}
      />
    </>
  )
}

function ActivityRow({ id, topicId, topicName, joinMemberNum, isJoin, resourceUrl }: TopicActivity) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const url = pageUrl('/subpackages/content/pages/topic-activities-user-list/index', {
    id,
    topicId,
    isJoin: String(!!isJoin),
  })
  return (
    <Pressable role="link" style={look.row} onPress={() => appRouter.navigateTo({ url })}>
      <View style={look.texts}>
        <Text numberOfLines={2} style={look.name}>
          {topicName}
        </Text>
        <View style={look.facts}>
          <Text style={look.line}>{`${joinMemberNum ?? '-'}人参与`}</Text>
          {!!isJoin && (
            <Text style={[look.tag, { color: primary, borderColor: hexToRgba(primary, 0.5) }]}>已参与</Text>
          )}
        </View>
      </View>
      {!isSimple && !!resourceUrl && <ImagePlus src={resourceUrl} style={look.picture} />}
    </Pressable>
  )
}

const useLook = createLook(
  {
    head: { padding: 32, gap: 8 },
    heading: { fontSize: 44, fontWeight: 600, color: '#000' },
    line: { fontSize: 24, color: '#999' },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 24,
      marginHorizontal: 32,
      paddingVertical: 28,
      borderBottomWidth: 1,
      borderColor: '#E3E3E3',
    },
    texts: { flex: 1, gap: 14 },
    name: { fontSize: 30, fontWeight: 500, color: '#000' },
    facts: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    tag: { paddingHorizontal: 10, paddingVertical: 2, borderWidth: 1, borderRadius: 6, fontSize: 20 },
    picture: { width: 180, height: 120, borderRadius: 12 },
  },
  {
    row: {
      marginBottom: 24,
      paddingVertical: 32,
      paddingHorizontal: 32,
      borderWidth: 1,
      borderColor: '#A7A7A7',
      borderRadius: 12,
      backgroundColor: '#fff',
    },
  },
)

export default withBasicPage([Disabled.Share, Disabled.ShareTimeline])(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(TopicActivities),
)
