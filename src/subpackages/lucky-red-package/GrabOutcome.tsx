import { Pressable, Text, View } from 'react-native'

import { LuckyRedPackageTip as Tip } from '@/common/enums/campaign'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { appRouter, routeTo } from '@/platform/navigation/appRouter'
import { isRegisteredRoute } from '@/platform/navigation/pageTable'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import type { OpenedLuckyRedPackage } from '@/services/games/luckyRedPackage'
import { $Storage, StorageKey } from '@/store/storage'
import { getImageUrlByGlobal } from '@/store/theme'

const refusals: Partial<Record<Tip, string>> = {
  [Tip.LuckyRedPackageEnd]: '来晚了，抢红包活动已结束',
  [Tip.MemberTimesEnough]: '今天抢够多了，明天再来吧',
  [Tip.NotNewMember]: '活动红包只限新用户领取',
}

const gotoHome = () =>
  routeTo({ url: isRegisteredRoute('pages/platform/index') ? '/pages/platform/index' : '/pages/home/index' })

/** The goods that take the coupon, in all malls. */
function searchGoods(couponRuleId?: Id) {
  $Storage.set(StorageKey.SearchMode, { platform: 'true' }).catch(captureException)
  appRouter.navigateTo({ url: pageUrl('/subpackages/search-result/index', { couponRuleId }) })
}

const openCoupons = () => appRouter.navigateTo({ url: '/subpackages/coupons-center/index' })

interface Props {
  answer?: OpenedLuckyRedPackage
  /** Of a first grab. */
  failure?: { error: unknown }
  onRetry: () => unknown
}

/** The coupon that the member has grabbed, or why there is none, and where to go from here. */
export function GrabOutcome({ answer, failure, onRetry }: Props) {
  const look = useLook()
  const isGranted = answer?.tip === Tip.Receive
  const coupon = answer?.luckyRedPackage
  return (
    <>
      <View style={look.info}>
        {failure && <LoadFailure error={failure.error} onRetry={onRetry} style={look.failure} />}
        {answer && !isGranted && <Text style={look.tip}>{answer.tip && refusals[answer.tip]}</Text>}
        {isGranted && (
          <>
            {coupon?.couponAmount != null && (
              <Text style={look.amount}>
                <Text style={look.unit}>¥</Text>
                {coupon.couponAmount}
              </Text>
            )}
            <Text numberOfLines={2} style={look.name}>
              {coupon?.couponName}
            </Text>
            <Text style={look.use}>{coupon?.couponUseDescription}</Text>
            <Text style={look.validity}>{coupon?.validityPeriodDescription}</Text>
          </>
        )}
      </View>
      <Pressable
        role="button"
        style={look.button}
        onPress={() => (isGranted ? searchGoods(coupon?.couponRuleId) : gotoHome())}
      >
        <BackgroundImage src={getImageUrlByGlobal('lucky-red-package/bg-button.png')} resizeMode="stretch" />
        <Text style={look.label}>{answer && !isGranted ? '先去逛逛' : '去使用'}</Text>
      </Pressable>
      {isGranted && (
        <Pressable role="link" hitSlop={8} style={look.link} onPress={openCoupons}>
          <Text style={look.linkText}>红包已放入账号，快去看看</Text>
          <ImagePlus src={getImageUrlByGlobal('lucky-red-package/bg-left.png')} style={look.arrow} />
        </Pressable>
      )}
    </>
  )
}

const useLook = createLook({
  info: {
    width: 600,
    minHeight: 340,
    paddingVertical: 28,
    paddingHorizontal: 40,
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '#fffaf0',
  },
  failure: { paddingVertical: 16, paddingHorizontal: 0 },
  tip: { fontSize: 34, fontWeight: 700, textAlign: 'center', color: '#b8372b' },
  amount: { fontSize: 96, lineHeight: 116, fontWeight: 700, textAlign: 'center', color: '#e5493d' },
  unit: { fontSize: 40 },
  name: { fontSize: 32, fontWeight: 500, textAlign: 'center', color: '#333' },
  use: { marginTop: 8, fontSize: 24, textAlign: 'center', color: '#888' },
  validity: {
    marginTop: 20,
    paddingTop: 20,
    borderTopWidth: 1,
    borderTopColor: '#f0d9b5',
    fontSize: 24,
    color: '#888',
  },
  button: { width: 520, height: 96, marginTop: 40, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 34, fontWeight: 700, color: '#8c2417' },
  link: { marginTop: 12, padding: 12, gap: 8, flexDirection: 'row', alignItems: 'center' },
  linkText: { fontSize: 26, color: '#fff' },
  arrow: { width: 24, height: 24 },
})
