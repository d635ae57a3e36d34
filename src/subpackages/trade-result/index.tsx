import { Text, View } from 'react-native'

import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import { toReviewForm } from '@/features/orders/orderPages'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { switchTab } from '@/platform/navigation/router'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getFrontPromotionOrderReceive } from '@/services/promotions/promotion'
import { useStore } from '@/store/store'
import { getHomePathByTenant } from '@/store/tenant'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { Reward } from './Reward'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/trade-result/index': { orderId: Id; hideComment?: boolean }
  }
}

/** Where a member lands who has confirmed the receipt of an order. */
function TradeResult() {
  const look = useLook()
  const { primary } = useThemeTones()
  const isSimplicity = useStore(isSimplicityTheme)
  const isLoggedIn = useIsLoggedIn()
  const { orderId = '', hideComment } = usePageQuery<'/subpackages/trade-result/index'>()
  const rewards = useLoad(
    isLoggedIn && orderId !== '' && (async () => (await getFrontPromotionOrderReceive({ orderId })).data),
    [orderId],
  )
  const points = rewards.data?.filter(({ rewardType }) => rewardType === 'POINT') ?? []

  return (
    <View>
      {!isSimplicity && (
        <ImagePlus src={getImageUrlByGlobal('pay-bg.png')} mode="widthFix" style={look.top} />
      )}
      <View style={look.card}>
        <View style={[look.circle, { backgroundColor: primary }]}>
          <ImagePlus src={getImageUrlByGlobal('theme/check_circle_big.png')} style={look.check} />
        </View>
        <Text role="heading" style={look.title}>
          签收成功
        </Text>
        <View style={look.buttons}>
          <ThemeButton
            type="default"
            style={[look.button, look.home]}
            onPress={() => switchTab({ url: getHomePathByTenant() })}
          >
            返回首页
          </ThemeButton>
          {hideComment !== 'true' && (
            <ThemeButton
              type={isSimplicity ? 'primary' : 'default'}
              style={[look.button, { borderColor: isSimplicity ? '#000' : primary }]}
              onPress={() => toReviewForm(orderId, 'trade-result')}
            >
              立即评价
            </ThemeButton>
          )}
        </View>
        {rewards.failed && <PartFailure text="积分奖励加载失败" onRetry={rewards.reload} />}
        {points.length > 0 && (
          <View style={look.rewards}>
            {drawRows(points, ({ rewardValue }, index) => (
              <Reward key={index} amount={rewardValue} />
            ))}
          </View>
        )}
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    top: { position: 'absolute', width: 750 },
    card: {
      width: 686,
      alignSelf: 'center',
      marginTop: 136,
      paddingTop: 120,
      paddingBottom: 40,
      paddingHorizontal: 32,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    circle: { position: 'absolute', top: -40, left: 279, borderRadius: 64 },
    check: { width: 128, height: 128 },
    title: { fontSize: 36, fontWeight: 500, color: '#000', textAlign: 'center' },
    buttons: { flexDirection: 'row', justifyContent: 'center', gap: 30, marginTop: 56 },
    button: { width: 296, minHeight: 80, borderRadius: 40 },
    home: { borderColor: '#ddd', color: '#000' },
    rewards: { gap: 16, marginTop: 40 },
  },
  { card: { backgroundColor: 'transparent' }, home: { borderColor: '#000' } },
)

export default withBasicPage([Disabled.Share, Disabled.ShareTimeline])(
  withBasicTheme({ page: { enableBackgroundImage: true } })(TradeResult),
)
