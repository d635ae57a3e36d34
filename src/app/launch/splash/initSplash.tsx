import { doneAfterMemberInit } from '@/app/session/loginStatus'
import { oldSassNavigateTo } from '@/common/link/oldLinks'
import { ask } from '@/platform/overlay'
import { captureException } from '@/services/errorReporter'
import { getSplashAds, type SplashConfig } from '@/services/splashAd'

import { isSplashDue } from './isSplashDue'

/** Shows the operator's advert if one is due. False when the member follows its link. */
export async function initSplash() {
  try {
    const { data: ad } = await getSplashAds()
    if (!ad || !(await isSplashDue(ad))) return true
    const config: SplashConfig = JSON.parse(ad.config)
    const { Splash } = await import('./Splash')
    return await ask<boolean>((answer) => (
      <Splash
        config={config}
        type={ad.contentType}
        splashId={ad.id}
        onClose={() => answer(true)}
        onPress={(link) => {
          if (!link) return
          doneAfterMemberInit(() => oldSassNavigateTo(link.linkType, link.linkParams))
          answer(false)
        }}
      />
    ))
  } catch (error) {
    captureException(error)
    return true
  }
}
