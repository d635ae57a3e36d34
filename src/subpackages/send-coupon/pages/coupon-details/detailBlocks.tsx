import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { copyCouponNo } from '@/features/coupons/actions/copyCouponNo'
import { useCardColor } from '@/features/coupons/card/cardStyles'
import { PreviewCoupon, type PreviewCouponProps } from '@/features/coupons/card/PreviewCoupon'
import { TimeLimit } from '@/features/coupons/card/textParts'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { CouponSubsite, CouponTerms } from '@/services/coupons/coupon'
import type { HeldCoupon } from '@/services/coupons/memberCoupon'
import { getImageUrlByGlobal } from '@/store/theme'

import { describeOwnPeriod, havePeriodsApart } from './couponSentences'
import { Folded, Section, SectionText } from './Section'

/** Without the malls: the page lists them itself. */
export function Card({ coupon, ...card }: Omit<PreviewCouponProps, 'coupon'> & { coupon: CouponTerms }) {
  const couponRule = { ...coupon.couponRule, subsites: [] }
  const pictureUrl = coupon.pictureConfigs?.[0]?.url
  return <PreviewCoupon {...card} pageSource="CouponDetail" coupon={{ ...coupon, couponRule, pictureUrl }} />
}

export const PackageContents = ({ items }: { items: CouponTerms[] }) => (
  <Section title="组合券包内容">
    <Folded shown={2}>
      {items.map((item, index) => (
        <Card
          key={index}
          coupon={item}
          renderExtra={() => (
            <TimeLimit coupon={{ period: item.consumeEffectivePeriodRule?.period }} scene="preview" />
          )}
        />
      ))}
    </Folded>
  </Section>
)

export function CouponNumbers({ coupons }: { coupons: HeldCoupon[] }) {
  const look = useLook()
  const color = useCardColor()
  const tellsPeriods = havePeriodsApart(coupons)
  if (!coupons.length) return null
  return (
    <Section
      title={coupons.length > 1 ? `券号（${coupons.length}）` : '券号'}
      icon="coupon/detail-number.png"
    >
      <Folded shown={3}>
        {coupons.map((coupon) => (
          <Pressable
            key={coupon.id}
            role="button"
            style={look.row}
            onPress={() => coupon.couponNo && copyCouponNo(coupon.couponNo)}
          >
            <SectionText style={look.left}>
              {coupon.couponNo}
              {tellsPeriods && <Text style={look.period}>{describeOwnPeriod(coupon)}</Text>}
            </SectionText>
            <SectionText style={{ color }}>复制</SectionText>
          </Pressable>
        ))}
      </Folded>
    </Section>
  )
}

export function Subsites({
  subsites,
  couponRule,
}: { subsites: CouponSubsite[] } & Pick<CouponTerms, 'couponRule'>) {
  const look = useLook()
  const openMerchants = ({ id }: CouponSubsite) =>
    appRouter.navigateTo({
      url: pageUrl('/subpackages/send-coupon/pages/coupon-merchant-details/index', {
        couponRuleId: couponRule.id,
        subsiteId: id,
      }),
    })
  const merchantsOf = (subsite: CouponSubsite) =>
    subsite.containsAllMerchant ? (
      <SectionText>全部专柜可用</SectionText>
    ) : (
      <Pressable role="link" hitSlop={8} style={look.row} onPress={() => openMerchants(subsite)}>
        <SectionText>{`可用专柜(${subsite.containsMerchantCount ?? 0}家)`}</SectionText>
        <ImagePlus src={getImageUrlByGlobal('arrowRight.png')} style={look.arrow} />
      </Pressable>
    )
  if (!subsites.length) return null
  return (
    <Section title="适用范围" icon="coupon/detail-scope.png">
      {subsites.map((subsite) => (
        <View key={subsite.id} style={look.row}>
          <SectionText style={look.left}>{`· ${subsite.name ?? ''}`}</SectionText>
          {couponRule.subSiteOrMerchant === 'MERCHANT' && merchantsOf(subsite)}
        </View>
      ))}
    </Section>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  left: { flex: 1 },
  period: { fontSize: 20, color: '#999' },
  arrow: { width: 26, height: 26 },
})
