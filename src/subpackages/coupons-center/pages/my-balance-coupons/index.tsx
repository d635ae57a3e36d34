import { useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'

import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { LoadingStatusEnum, LoadMore } from '@/components/lists/LoadMore'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { getMineBalanceCoupons } from '@/services/coupons/balanceCoupon'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { instructionsAsHtml } from '../../balanceTexts'
import { forMembers } from '../../forMembers'
import { BalanceCouponCard } from './BalanceCouponCard'
import { useBoardTitle } from './useBoardTitle'

const getMyBalance = () =>
  showLoadingWhile({ title: '加载中' }, async () => (await getMineBalanceCoupons()).data || [])

/** The coupons that hold a sum to be spent bit by bit, in the current mall. */
function MyBalanceCoupons() {
  const look = useLook()
  const subsite = useStore((state) => state.subsite.entity)
  const coupons = useLoadOnShow(getMyBalance, [], '服务器开小差啦')
  const [sheet, setSheet] = useState({ html: '', isOpen: false })
  const closeSheet = () => setSheet({ ...sheet, isOpen: false })
  useBoardTitle()
  usePageHandlers({ onPullDownRefresh: coupons.reload })

  const chooseStore = () =>
    subsite &&
    appRouter.navigateTo({ url: pageUrl('/subpackages/store-selection/index', { subSiteId: subsite.id }) })

  return (
    <View style={look.page}>
      <Pressable
        role="button"
        aria-label={`切换门店 ${subsite?.subsiteName ?? ''}`}
        style={look.store}
        onPress={chooseStore}
      >
        <Text style={look.storeName}>{subsite?.subsiteName}</Text>
        <ImagePlus src={getImageUrlByGlobal('dropdown.svg')} style={look.arrow} />
      </Pressable>
      {coupons.data?.map((coupon) => (
        <BalanceCouponCard
          key={coupon.id}
          coupon={coupon}
          onShowUseDetail={(text) => setSheet({ html: instructionsAsHtml(text), isOpen: true })}
        />
      ))}
      {coupons.failed && <LoadFailure error={coupons.error} onRetry={coupons.reload} />}
      {coupons.data &&
        (coupons.data.length ? (
          <LoadMore status={LoadingStatusEnum.NoMore} noMoreText="没有更多数据了" />
        ) : (
          <Empty picture={getImageUrlByGlobal('empty_coupon.png')} label="暂未查询到相关余额券" />
        ))}
      <BottomSheet visible={sheet.isOpen} title="使用说明" enableThemeBackground onLeave={closeSheet}>
        <ScrollView style={look.sheet} contentContainerStyle={look.instructions}>
          <RichTextPlus nodes={sheet.html} space="nbsp" />
        </ScrollView>
      </BottomSheet>
    </View>
  )
}

const useLook = createLook({
  page: { paddingHorizontal: 32 },
  store: { minHeight: 96, alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 8 },
  storeName: { fontSize: 30, fontWeight: 500, color: '#111' },
  arrow: { width: 32, height: 32 },
  sheet: { minHeight: 400, maxHeight: 800 },
  instructions: { padding: 32 },
})

export default withBasicPage()(forMembers(MyBalanceCoupons))
