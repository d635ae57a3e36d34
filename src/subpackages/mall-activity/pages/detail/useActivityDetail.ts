import { useEffect, useRef, useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import type { SubsiteCheck } from '@/features/mall/ActivityChangeSubsiteModal'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { useLatest } from '@/platform/useLatest'
import { saveMallActivityCheckout } from '@/session/activities/mallActivityCheckout'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { dispatch } from '@/store/store'

import { useCheckoutEndsWithPage } from '../../tickets/ticketCheckout'
import { findOnlyTicket } from './findOnlyTicket'
import { loadActivity, readActivityQuery } from './loadActivity'

/** The activity that the page's address names, and the way to its tickets. */
export function useActivityDetail() {
  const page = usePageInstance()
  const { activityId = '', subsiteId } = readActivityQuery(usePageQuery())
  const load = useLoadOnShow(() => loadActivity(activityId), [activityId])
  const { activity, subsiteIds } = load.data ?? {}
  useLoadingIndicator(load.loading && !activity)
  useCheckoutEndsWithPage()

  const checkSubsiteRef = useRef<SubsiteCheck>(null)
  const isForThisMall = () =>
    !subsiteIds?.length ||
    checkSubsiteRef.current?.checkSubsite({
      subsiteIds,
      subsiteTitle: '当前活动不适用您所在的门店',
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

  const [isPopupOpened, setPopupOpened] = useState(false)
  const buy = useAction(async () => {
    if (!activity || !checkLoginByTenant() || !isForThisMall()) return
    track(SensorsEvent.ActivitiesFuncClick)
    const checkoutInfo = await showLoadingWhile({ title: '加载中' }, () => findOnlyTicket(activity.id))
    if (!isPageShown(page.key)) return
    if (checkoutInfo) {
      dispatch(saveMallActivityCheckout({ activity, checkoutInfo }))
      setPopupOpened(true)
    } else {
      appRouter.navigateTo({
        url: pageUrl('/subpackages/mall-activity/pages/ticket-choice/index', { id: activity.id }),
      })
    }
  })

  const popup = { visible: isPopupOpened && isLoaded, onClose: () => setPopupOpened(false) }
  return { load, activity, checkSubsiteRef, popup, onBuyClick: buy.run }
}
