import { useState } from 'react'
import { View } from 'react-native'

import { couponKinds, type CouponRuleMode, CouponsQueryStatus } from '@/common/enums/coupon'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { useThrottled } from '@/components/hooks/useThrottled'
import { LoadingStatusEnum } from '@/components/lists/LoadMore'
import { createLook } from '@/components/look'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { type CouponGroup, getCouponGroups, getCouponsGroupsMine } from '@/services/coupons/memberCoupon'
import { captureException } from '@/services/errorReporter'

import { CouponList } from '../CouponList'
import { CouponsCenterNavigationBar } from '../CouponsCenterNavigationBar'
import { trackCouponClick } from '../trackCouponClick'
import { getSourceAndModeParams } from './getSourceAndModeParams'
import { GroupCard } from './GroupCard'
import { HistoryPill } from './HistoryPill'

const everyKind = ''
const tabs = [
  { id: everyKind, value: '全部' },
  ...Object.entries(couponKinds).flatMap(([id, { name, isInWallet }]) =>
    isInWallet ? { id, value: name } : [],
  ),
]

const nameOf = (type: string) => tabs.find(({ id }) => id === type)?.value
// The list leaves out a group that lacks its rule, but asks for its key before.
const keyOf = ({ couponRule }: Partial<CouponGroup>) => String(couponRule?.id)

/** The member's usable coupons of the mall's own service, one card for those of each rule. */
export function CouponCenterOnline({ couponModes }: { couponModes: CouponRuleMode[] }) {
  const look = useLook()
  const [type, setType] = useState(everyKind)
  const filter = getSourceAndModeParams(couponModes)
  const groups = usePagedList(
    async (page) => {
      const querySatus = CouponsQueryStatus.Enabled
      const query = { prePage: 10, page, querySatus, couponType: type, ...filter }
      return (await getCouponsGroupsMine(query)).data
    },
    [type, filter],
    '接口错误',
    { keyOf },
  )
  useLoadingIndicator(groups.status === LoadingStatusEnum.Loading)

  function changeType(next: string) {
    setType(next)
    trackCouponClick(nameOf(next))
  }

  async function refreshGroup(group: CouponGroup) {
    const [first] = group.coupons ?? []
    if (!first) return
    const which = { couponRuleId: group.couponRule.id, couponId: first.id }
    const { data } = await getCouponGroups(which)
    const isIt = (row: CouponGroup) => keyOf(row) === keyOf(group)
    if (data?.coupons?.length) groups.changeRow(isIt, (row) => ({ ...row, coupons: data.coupons }))
    else groups.removeRow(isIt)
  }

  const openHistory = useThrottled(() => {
    appRouter.navigateTo({ url: pageUrl('/subpackages/coupons-center/pages/history-coupons/index', filter) })
    trackCouponClick(nameOf(type), '历史优惠券')
  })

  return (
    <View style={look.online}>
      <CouponsCenterNavigationBar
        navigationBarList={tabs}
        currentlyNavigationBarId={type}
        onChangeNavigationBarId={changeType}
      />
      <CouponList
        list={groups}
        keyOf={keyOf}
        renderCard={(group) =>
          group.coupons?.length ? (
            <GroupCard
              group={group}
              onUse={() => trackCouponClick(nameOf(type), '立即使用', group.couponRule.name ?? undefined)}
              onCloseRefresh={() => void refreshGroup(group).catch(captureException)}
            />
          ) : null
        }
        onRefresh={undefined}
        placeholder={null}
        moreText="加载更多"
        noMoreText="没有更多了"
        bottom={<View style={look.underPill} />}
      />
      <HistoryPill onPress={openHistory} />
    </View>
  )
}

const useLook = createLook({ online: { flex: 1 }, underPill: { height: 300 } })
