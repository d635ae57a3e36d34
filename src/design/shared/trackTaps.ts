import { PageType } from '@/common/enums/page'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'

import type { DesignedLink } from './Linked'

/** What members use on the home page. */
export const trackHomeFunction = (homepageFuncType: string, more?: { goodsViewLinktype: unknown }) =>
  Sensors.track(SensorsEvent.HomepageFuncClick, {
    userOrgname: Sensors.subsite.name,
    homepageFuncType,
    ...more,
  })

/** What members use in the member centre. */
export const trackMemberFunction = (usercenterFuncType: string) =>
  Sensors.track(SensorsEvent.UserCenterFuncClick, {
    userOrgname: describeSubsite().name,
    usercenterFuncType,
  })

interface Entry {
  name?: string
  operator?: DesignedLink | null
}

/** A tap on one of a component's entries. Those on the home page and on topic pages are told. */
export function trackEntry(pageType: PageType | undefined, componentName: string, entry: Entry) {
  const name = entry.name || componentName
  if (pageType === PageType.Home)
    trackHomeFunction(name, { goodsViewLinktype: entry.operator?.params?.name ?? '' })
  else if (pageType === PageType.Topic)
    Sensors.track(SensorsEvent.ServicePlazaClick, {
      user_orgname: describeSubsite().name,
      service_plaza_type: name,
    })
}
