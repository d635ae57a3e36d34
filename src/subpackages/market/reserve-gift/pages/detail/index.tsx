import { useState } from 'react'
import { Text, View } from 'react-native'

import { SubscribeEnum } from '@/common/enums/gift'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { CreditShopDetailSwiper } from '@/features/points/CreditShopDetailSwiper'
import { FootButton } from '@/features/reservations/FootButton'
import { toReservedGifts } from '@/features/reservations/reservationPages'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import { getGiftInfo, type GiftInfo } from '@/services/reservations/giftReservation'

import { describePeriod } from '../../giftRules'
import { ReserveGiftPopup } from '../../ReserveGiftPopup'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/market/reserve-gift/pages/detail/index': { ruleId: Id; code: string }
  }
}

function ReserveGiftDetail() {
  const look = useLook()
  const isLoggedIn = useLoginNeeded()
  const { ruleId = '', code = '' } = usePageQuery<'/subpackages/market/reserve-gift/pages/detail/index'>()
  const [isPopupOpen, setPopupOpen] = useState(false)
  const gift = useLoadOnShow(
    isLoggedIn && (async () => (await getGiftInfo({ ruleId, code })).data),
    [],
    '接口错误',
  )
  useLoadingIndicator(gift.loading)

  if (gift.failed) return <LoadFailure error={gift.error} onRetry={gift.reload} />
  if (!gift.data) return null
  const { imageUrls, details, subscribe, giftProductRuleInfo } = gift.data
  return (
    <>
      <ScrollArea style={look.scroll}>
        <VorlinSupportWrapper>
          {!!imageUrls?.length && <CreditShopDetailSwiper pics={imageUrls} />}
          <Information gift={gift.data} />
          {!!details && (
            <View style={look.block}>
              <Text role="heading" style={look.heading}>
                礼品领取规则详情：
              </Text>
              <RichTextPlus nodes={details} space="nbsp" />
            </View>
          )}
        </VorlinSupportWrapper>
      </ScrollArea>
      <SafeAreaFooter>
        {subscribe === SubscribeEnum.SubscribeShow ? (
          <FootButton label="查看预约" onPress={toReservedGifts} />
        ) : (
          <FootButton
            label="立即预约"
            disabled={subscribe === SubscribeEnum.SubscribeDisabled}
            onPress={() => setPopupOpen(true)}
          />
        )}
      </SafeAreaFooter>
      {giftProductRuleInfo && (
        <ReserveGiftPopup
          giftRuleInfo={giftProductRuleInfo}
          isOpened={isPopupOpen}
          onClose={() => setPopupOpen(false)}
          refreshData={gift.reload}
        />
      )}
    </>
  )
}

function Information({ gift }: { gift: GiftInfo }) {
  const look = useLook()
  const facts = [
    `预约时间：${describePeriod(gift.beginDate, gift.endDate)}`,
    !!gift.receivePlace && `领取地点：${gift.receivePlace}`,
    `领取时间：${describePeriod(gift.receiveBeginDate, gift.receiveEndDate)}`,
    gift.stock != null && `剩余库存：${gift.stock}`,
  ].flatMap((fact) => fact || [])
  return (
    <View style={look.block}>
      <Text role="heading" numberOfLines={1} style={look.name}>
        {gift.name}
      </Text>
      {facts.map((fact) => (
        <Text key={fact} numberOfLines={1} style={look.fact}>
          {fact}
        </Text>
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    scroll: { flex: 1 },
    block: { gap: 12, marginBottom: 20, padding: 32, backgroundColor: '#fff' },
    name: { marginBottom: 8, fontSize: 36, fontWeight: 700, color: '#111111' },
    fact: { fontSize: 26, color: '#666666' },
    heading: { fontSize: 30, fontWeight: 700, color: '#111111' },
  },
  { block: { marginBottom: 0, backgroundColor: 'transparent' } },
)

export default withBasicPage()(
  withBasicTheme({
    navigatorBar: { customStyle: { backgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(ReserveGiftDetail),
)
