import { useLayoutEffect, useRef } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { NothingFound } from '@/features/goods/search/NothingFound'
import { ActivityChangeSubsiteModal, type SubsiteCheck } from '@/features/mall/ActivityChangeSubsiteModal'
import { Disabled } from '@/page-shell/disabled'
import { usePageFrame } from '@/page-shell/themedPage'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { captureException } from '@/services/errorReporter'
import { getFrontFixedPricePromotionDetail } from '@/services/promotions/promotion'
import { useStore } from '@/store/store'

import { getTagName } from './PromotionRole'
import { isFixedPrice } from './query'
import { Results } from './Results'

/** The goods of a word, a category, a coupon or a promotion. */
function SearchResult() {
  const route = usePageQuery<'/subpackages/search-result/index'>()
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const checkSubsiteRef = useRef<SubsiteCheck>(null)
  const needsRule = isFixedPrice(route)

  /** `null` without a rule that holds in the current mall. */
  async function loadFixedPriceRule(signal: AbortSignal) {
    if (!route.promotionRuleId) return null
    const { data } = await getFrontFixedPricePromotionDetail(route.promotionRuleId)
    if (signal.aborted || !data) return null
    return checkSubsiteRef.current?.checkSubsite({ subsiteIds: [Number(data.subsiteId)] }) ? data : null
  }
  const rule = useLoad(needsRule && loadFixedPriceRule, [subsiteId], captureException, { keep: true })
  useTitle(rule.data ? getTagName(rule.data) : route.promotionRuleId ? '活动详情' : '搜索列表')

  function renderBody() {
    if (rule.failed) return <LoadFailure error={rule.error} onRetry={rule.reload} />
    if (rule.loading) return <Skeleton loading title row={12} />
    if (needsRule && !rule.data) return <NothingFound what="活动" />
    return <Results route={route} fixedPrice={rule.data ?? undefined} />
  }

  return (
    <>
      {renderBody()}
      {needsRule && <ActivityChangeSubsiteModal ref={checkSubsiteRef} />}
    </>
  )
}

function useTitle(title: string) {
  const frame = usePageFrame()
  useLayoutEffect(() => frame.setNavigationBarProps({ title }), [frame, title])
}

export default withBasicPage([Disabled.Share])(SearchResult)
