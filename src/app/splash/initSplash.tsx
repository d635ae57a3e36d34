import { sleep } from '@/common/pure/promises'
import { oldSassNavigateTo } from '@/links/oldLinks'
import { preloadPictures } from '@/platform/media/pictures'
import { ask } from '@/platform/overlays/overlay'
import { captureException } from '@/services/errorReporter'
import { getSplashAds, type SplashConfig } from '@/services/mall/splashAd'
import { doneAfterMemberInit } from '@/session/login/loginStatus'

import { liftPageCover } from '../pageCover'
import { isSplashDue } from './isSplashDue'

/** The advert comes with its pictures, and not before them, unless they take longer than this. */
const LONGEST_LOAD = 3000

function loadPictures({ pictureContent }: SplashConfig) {
  const addresses = pictureContent?.flatMap(({ picture }) => picture?.[0]?.path ?? []) ?? []
  if (addresses.length) return Promise.race([preloadPictures(addresses), sleep(LONGEST_LOAD)])
}

/**
 * Shows the operator's advert if one is due. It is made ready while it waits for its turn. False when the member
 * follows its link.
 */
export async function initSplash(turn: Promise<unknown> = Promise.resolve()) {
  try {
    const { data: ad } = await getSplashAds()
    if (!ad?.config || !(await isSplashDue(ad, turn))) return true
    const config: SplashConfig = JSON.parse(ad.config)
    const [{ Splash }] = await Promise.all([import('./Splash'), loadPictures(config)])
    await turn
    const answered = ask<boolean>((answer) => (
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
    liftPageCover()
    return await answered
  } catch (error) {
    captureException(error)
    return true
  } finally {
    liftPageCover()
  }
}
