import { Sensors } from '@/app/session/analytics'
import { SensorsEvent } from '@/app/session/analyticsVocabulary'
import { navigateToLoginByTenant, navigateToMyProfileByTenant } from '@/app/session/loginPage'
import { checkLogin } from '@/app/store/selectors'
import { throttle2sec } from '@/common/pure/callLimits'

/** The member's own data; visitors log in first. */
export const openProfile = throttle2sec(() => {
  if (checkLogin()) {
    navigateToMyProfileByTenant()
    return
  }
  navigateToLoginByTenant()
  Sensors.track(SensorsEvent.RegistAppletsLogin)
})
