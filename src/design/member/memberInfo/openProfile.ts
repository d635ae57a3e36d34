import { throttle2sec } from '@/common/pure/callLimits'
import { navigateToLoginByTenant, navigateToMyProfileByTenant } from '@/session/login/loginPage'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { checkLogin } from '@/store/selectors'

const openLogin = throttle2sec(() => {
  navigateToLoginByTenant()
  Sensors.track(SensorsEvent.RegistAppletsLogin)
})

/** The member's own data; visitors log in first. */
export function openProfile() {
  if (checkLogin()) navigateToMyProfileByTenant()
  else openLogin()
}
