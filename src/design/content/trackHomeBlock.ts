import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'

/** Which function of a block was used. */
export const trackBlockFunction = (homepageFuncType: string, componentsTitle = '') =>
  Sensors.track(SensorsEvent.HomepageFuncClick, {
    user_orgname: describeSubsite().name,
    homepage_func_type: homepageFuncType,
    multiFuncName: componentsTitle,
  })

/** What was tapped in a block that the operator has given a title. */
export function trackTitledBlock(tapped: string, componentsTitle?: string) {
  if (!componentsTitle) return
  Sensors.track(SensorsEvent.HomepageMultiClick, {
    userOrgname: Sensors.subsite.name || describeSubsite().name || '',
    multiEventClickName: tapped,
    multiFuncName: componentsTitle,
  })
}
