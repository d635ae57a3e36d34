import { useEffect, useRef, useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import type { SubsiteCheck } from '@/features/mall/ActivityChangeSubsiteModal'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { useLatest } from '@/platform/useLatest'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'

import { findOnlyTicket, type OnlyTicket } from './findOnlyTicket'
import { loadActivity, loadRegistration, readActivityQuery } from './loadActivity'

/** The activity that the page's address names, and the way to its tickets. */
export function useActivityDetail() {
  const { activityId = '', subsiteId } =
    readActivityQuery(usePageQuery<'/subpackages/mall-activity/pages/detail/index'>())
  const load = useLoadOnShow(() => loadActivity(activityId), [activityId])
  const { activity, subsiteIds } = load.data ?? {}
  useLoadingIndicator(load.loading && !activity)

  /** Where nobody registers, it is the activity itself that begins. */
  async function refresh() {
    if (!activity?.ticketPurchaseInfo) return load.reload()
    const ticketPurchaseInfo = await loadRegistration(activity)
    if (ticketPurchaseInfo !== undefined)
      load.update((data) => ({ ...data, activity: { ...data.activity, ticketPurchaseInfo } }))
  }

  const checkSubsiteRef = useRef<SubsiteCheck>(null)
  const isForThisMall = () =>
    !subsiteIds?.length ||
    checkSubsiteRef.current?.checkSubsite({
      subsiteIds,
      subsiteSubTitle: subsiteId && '可点击门店名称前往',
    })

  const track = (event: SensorsEvent) =>
    Sensors.track(event, { activities_id: activity?.id, activities_name: activity?.basicInfo?.name })

  const isLoaded = !!activity
  const onLoaded = useLatest(() => {
    isForThisMall()
    track(SensorsEvent.ActivitiesPageView)
  })
  useEffect(() => {
    if (isLoaded) onLoaded()
  }, [isLoaded, onLoaded])

  const [sheet, setSheet] = useState<{ only: OnlyTicket; visible: boolean }>()
  const buy = useAction(async () => {
    if (!activity || !checkLoginByTenant() || !isForThisMall()) return undefined
    track(SensorsEvent.ActivitiesFuncClick)
    const only = await showLoadingWhile({ title: '加载中' }, () => findOnlyTicket(activity.id))
    return () => {
      if (only) setSheet({ only, visible: true })
      else
        appRouter.navigateTo({
          url: pageUrl('/subpackages/mall-activity/pages/ticket-choice/index', { id: activity.id }),
        })
    }
  })

  const popup = sheet && { ...sheet, onClose: () => setSheet({ ...sheet, visible: false }) }
  return { load, activity, checkSubsiteRef, popup, refresh, onBuyClick: buy.run }
}
