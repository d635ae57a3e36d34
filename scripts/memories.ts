import app from '../app.config'
import { currentSplashAd } from '../sample-mall/mall/splashAd'
import { agreedVersions } from '../sample-mall/member/agreement'
import { members, openSession } from '../sample-mall/member/members'
import type { PhoneSettings } from './phone'

/** What the phone remembers of earlier starts. */
export function memories({ member: loggedIn, firstStart }: PhoneSettings) {
  const [member] = members
  return {
    ...(!firstStart && {
      privacy_accepted: true,
      last_guide_app_version: app.version,
      splash_ads: { id: currentSplashAd.id, timestamp: Date.now() },
    }),
    ...(loggedIn &&
      member && {
        article_version: agreedVersions,
        'secure/member': { id: member.id, mobile: member.mobile, userSession: openSession(member) },
      }),
  }
}
