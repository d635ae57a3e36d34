import { useEffect } from 'react'

import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'

const STAY = 5000

/** Tells that a member who came from the profile page has stayed on one of its settings pages. */
export function useSettingVisit(serviceType: string) {
  const { from } = usePageQuery()
  useEffect(() => {
    if (from !== 'my-profile') return
    const timer = setTimeout(() => Sensors.track(SensorsEvent.UsercenterSettingClick, { serviceType }), STAY)
    return () => clearTimeout(timer)
  }, [from, serviceType])
}
