import { ScrollView, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { SharePageActivity, SharePageRule, SharePageStatistics } from '@/services/campaigns/sharePage'
import { getImageUrlByGlobal } from '@/store/theme'

import { getRewards, rewardInfo } from './rules'

interface Props {
  rule: SharePageRule
  /** The page that is to be shared. */
  page: SharePageActivity['pageInfo']
  statistics?: SharePageStatistics
}

/** One way to earn: what it asks, how far the member has come, and what it pays. */
export function RewardRule({ rule, page, statistics }: Props) {
  const look = useLook()
  const { title, icon, count } = rewardInfo(rule, statistics)
  const rewards = getRewards(rule.rewardItem)
  const goTopicPage = () =>
    appRouter.navigateTo({ url: pageUrl('/subpackages/topic/index', { id: page?.id }) })
  return (
    <View style={look.rule}>
      <View style={look.row}>
        <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
        <View style={look.texts}>
          <Text style={look.title}>{title}</Text>
          <Text numberOfLines={1} style={look.note}>
            {page?.name}
          </Text>
        </View>
        <Text style={look.note}>
          <Text style={look.count}>{count}</Text>/{rule.rewardItem.stepValue}
        </Text>
        <ThemeButton style={look.button} onPress={goTopicPage}>
          去分享
        </ThemeButton>
      </View>
      {rewards.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.chips}>
          {rewards.map((reward, index) => (
            <View key={index} style={look.chip}>
              <ImagePlus src={getImageUrlByGlobal(reward.icon)} style={look.chipIcon} />
              <Text style={look.chipText}>{reward.text}</Text>
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const useLook = createLook({
  rule: { paddingVertical: 24, rowGap: 20, borderBottomWidth: 1, borderBottomColor: '#eee' },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  icon: { width: 56, height: 56 },
  texts: { flex: 1, rowGap: 4 },
  title: { fontSize: 26, fontWeight: 600, color: '#333' },
  note: { fontSize: 24, color: '#999' },
  count: { fontWeight: 600, color: '#e2503c' },
  button: { width: 128, height: 56, fontSize: 24 },
  chips: { columnGap: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: '#fff3e3',
  },
  chipIcon: { width: 36, height: 36 },
  chipText: { fontSize: 24, color: '#b8372b' },
})
