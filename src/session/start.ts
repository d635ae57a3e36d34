import { eventCenter } from '@/platform/events'
import { exitApp } from '@/platform/exitApp'
import { captureException } from '@/services/errorReporter'
import { Events } from '@/store/events'
import { getCurrentSubsite } from '@/store/selectors'
import { $Storage, StorageKey } from '@/store/storage'
import { dispatch } from '@/store/store'

import { appReady } from './appReady'
import { initCommonSetting } from './mall/commonSetting'
import { expectSubsite } from './mall/expectedSubsite'
import { initSubsite } from './mall/firstSubsite'
import { initFloatingActionButton } from './mall/floatingActionButton'
import { initCustomTabBar } from './mall/tabBar'
import { initTenant } from './mall/tenant'
import { initTheme, restoreTheme } from './mall/theme'
import { checkAgreementVersion } from './member/agreementVersion'
import { initMember } from './member/member'
import { initProfile } from './member/profile'
import { getMessageUnreads } from './messages/messages'
import { onceReturned, untilAnswered } from './serverOutage'
import { initSensors } from './tracking/analytics'
import { startTracker } from './tracking/tracker'

type Step = () => unknown

/** The steps that show something. They stand on floors above this one, and the roof hands them over. */
interface ShownSteps {
  /** Rejects when the member finally refuses the privacy terms. */
  consent: Step
  guide: Step
  splash: Step
  update: Step
  push: Step
  /** Opens what the app was asked to open from outside. */
  launchLink: Step
}

/** A step that fails is reported, and stops nothing. */
async function attempt(step: Step) {
  try {
    await step()
  } catch (error) {
    captureException(error)
  }
}

const together = (...steps: Step[]) => Promise.all(steps.map(attempt))

async function inTurn(...steps: Step[]) {
  for (const step of steps) await attempt(step)
}

/** For what the app cannot do without: a step that fails is tried again, for as long as the app runs. */
async function insist(step: () => Promise<void>) {
  try {
    await untilAnswered(step)
  } catch (error) {
    captureException(error)
    onceReturned(() => void insist(step))
  }
}

const showTabBar = () => insist(() => dispatch(initCustomTabBar()))

/** What every page needs from its first moment. */
export const prepareStart = () =>
  inTurn(
    () => dispatch(initTenant()),
    () => dispatch(restoreTheme()),
    // Before the member has consented, no mall is chosen.
    async () => expectSubsite((await $Storage.get(StorageKey.PrivacyAccepted, false)) === true),
  )

/** Starts the app once pages can be opened. */
export async function start({ consent, guide, splash, update, push, launchLink }: ShownSteps) {
  try {
    await consent()
  } catch {
    exitApp()
    return
  }
  void inTurn(guide, splash, update)
  void attempt(push)

  void attempt(startTracker)
  await attempt(initSensors)
  void attempt(() => dispatch(initTheme()))
  await together(() => dispatch(initMember()), initCommonSetting)
  void insist(() => dispatch(initProfile()))
  await attempt(() => dispatch(initSubsite()))
  expectSubsite(false)
  // Who is still to choose a mall gets its tab bar then.
  if (!getCurrentSubsite()) eventCenter.once(Events.SubsiteChanged, showTabBar)
  await together(
    showTabBar,
    () => dispatch(initFloatingActionButton()),
    () => dispatch(getMessageUnreads()),
    // Here already, unless the back end was away.
    initCommonSetting,
  )
  appReady()
  await inTurn(launchLink, checkAgreementVersion)
}
