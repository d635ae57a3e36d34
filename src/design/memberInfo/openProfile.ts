/*
 * Leads a tap to the profile page or to login, by the login state at the moment of the call.
 */
import { Sensors } from '@/app/session/analytics'
import { SensorsEvent } from '@/app/session/analyticsVocabulary'
import { navigateToLoginByTenant, navigateToMyProfileByTenant } from '@/app/session/loginPage'
import { checkLogin } from '@/app/store/selectors'
import { throttle2sec } from '@/common/pure/callLimits'

/**
 * Navigation and tracking share one throttle, so hurried taps are not tracked more often than they
 * navigate.
 */
const openLogin = throttle2sec(() => {
  navigateToLoginByTenant()
  Sensors.track(SensorsEvent.RegistAppletsLogin)
})

/** The member's own data; visitors log in first. */
export function openProfile() {
  if (checkLogin()) navigateToMyProfileByTenant()
  else openLogin()
}
