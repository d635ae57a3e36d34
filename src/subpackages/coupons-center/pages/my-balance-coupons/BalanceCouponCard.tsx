import { Text, View } from 'react-native'

import { formatPrice } from '@/common/pure/prices'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { BalanceCouponRecord } from '@/services/coupons/balanceCoupon'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

import { describeTime } from '../../balanceTexts'

interface Props {
  coupon: BalanceCouponRecord
  onShowUseDetail: (text: string) => void
}

export function BalanceCouponCard({ coupon, onShowUseDetail }: Props) {
  const { id, name, balance, effectiveEndTime, useDetail } = coupon
  const look = useLook()
  const badge = useStore(isSimplicityTheme)
    ? 'icon_balance_coupon_bage_simplicity.png'
    : 'icon_balance_coupon_bage.png'
  const openHistory = () =>
    appRouter.navigateTo({
      url: pageUrl('/subpackages/coupons-center/pages/balance-coupon-detail/index', { id }),
    })
  return (
    <View style={[look.card, !balance && look.faded]}>
      <BackgroundImage src={getImageUrlByGlobal('bg_balance_item.png')} />
      <View style={look.row}>
        <ImagePlus src={getImageUrlByGlobal(badge)} style={look.badge} />
        <Text style={look.text}>余额</Text>
      </View>
      <Text style={look.balance}>{formatPrice(balance ?? 0)}</Text>
      <View style={look.row}>
        <Text
          style={[look.text, look.validity]}
        >{`${describeTime('YYYY.mm.dd', effectiveEndTime)}前有效`}</Text>
        {!!useDetail && (
          <>
            <Text role="button" style={[look.text, look.link]} onPress={() => onShowUseDetail(useDetail)}>
              使用说明
            </Text>
            <View style={look.divider} />
          </>
        )}
        <Text role="button" style={[look.text, look.link]} onPress={openHistory}>
          余额明细
        </Text>
      </View>
      {!!name && (
        <Text numberOfLines={1} style={look.name}>
          {name}
        </Text>
      )}
    </View>
  )
}

const useLook = createLook({
  card: {
    marginBottom: 24,
    paddingTop: 28,
    paddingBottom: 8,
    paddingHorizontal: 32,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#0b5a40',
  },
  faded: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { width: 36, height: 36 },
  text: { fontSize: 24, color: '#fff' },
  balance: { marginTop: 16, fontSize: 72, lineHeight: 96, fontWeight: 600, color: '#fff' },
  validity: { flex: 1, opacity: 0.8 },
  link: { paddingVertical: 20, paddingHorizontal: 4 },
  divider: { width: 2, height: 22, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  name: {
    position: 'absolute',
    top: 0,
    right: 0,
    maxWidth: 400,
    paddingHorizontal: 24,
    borderBottomLeftRadius: 16,
    overflow: 'hidden',
    fontSize: 24,
    lineHeight: 52,
    color: '#6b4e1f',
    backgroundColor: '#f5e3bf',
  },
})
