import { RegisterType } from '@/common/enums/member'
import { pendingPromise } from '@/common/pure/promises'
import { getCurrentPageKey } from '@/platform/navigation/navigation'
import { isPageCovered, waitWhile } from '@/platform/navigation/pageLife'
import { navigateTo } from '@/platform/navigation/router'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { Loading } from '@/platform/overlays/sharedLoading'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { type PassportsMemberLogin, passportsRegisterV2, type Registration } from '@/services/member/passport'
import type { StyleLabel } from '@/services/member/styleLabel'
import { $Storage, StorageKey } from '@/store/storage'
import { getState } from '@/store/store'
import { isSupportRegisterBindPlates, isTebrin } from '@/store/tenant'

import { getAvailableClosestSubsite, getAvailableSubsites } from '../mall/availableSubsites'
import { getFailureText } from '../requestErrorHandler'
import { getSubsiteText, passportsTrackDataV2, tellLoginResult } from './login'
import { initMemberDataV2, type NewMemberProfile } from './loginData'
import { getLoginHandlers } from './loginHandlers'
import { gotoCreateMemberCardV2, loginGoBack } from './loginReturn'

/** What the page of styles is opened with. */
export interface PlateChoice {
  subsiteId?: string
  /** Called once, when the page closes: without plates if the member has left it. */
  callback: (plates?: StyleLabel[]) => void
}

/** Asks over the present page, which keeps what was typed into it. */
async function choosePlates(subsiteId?: string) {
  const [chosen, callback] = pendingPromise<StyleLabel[] | undefined>()
  const record: PlateChoice = { subsiteId, callback }
  const page = getCurrentPageKey()
  await navigateTo({ url: '/subpackages/create-member-card/pages/choose-plates/index', record })
  // A page that could not be drawn tells nothing when it closes.
  if (page) void waitWhile(() => isPageCovered(page)).then(() => callback(undefined))
  return (await chosen)?.map(({ id, name }) => ({ id, name }))
}

/** A mall in which nobody can register gives way to one of those that are open, as far as they are known. */
async function findOpenSubsite(subsiteId?: string) {
  const subsites = await getAvailableSubsites()
  if (subsites.some(({ id }) => String(id) === subsiteId)) return subsiteId
  const subsite = await getAvailableClosestSubsite(subsites)
  return subsite ? String(subsite.id) : subsiteId
}

/**
 * Registers a member, with the styles that they like where the mall group asks for them. A member who leaves that
 * question without an answer is not registered.
 */
export async function passportsRegisterBindPlatesV2(given: Registration, silent: boolean) {
  const registration = { ...given }
  if (isSupportRegisterBindPlates()) {
    if (isTebrin() && !silent)
      registration.subsiteId = await showLoadingWhile({ title: '加载中', mask: true }, () =>
        findOpenSubsite(registration.subsiteId),
      )
    registration.styleLabels = await choosePlates(registration.subsiteId)
    if (!registration.styleLabels) return undefined
  }
  Loading.on('注册中')
  try {
    return await passportsRegisterV2(registration)
  } finally {
    Loading.off()
  }
}

async function composeRegistration<Data extends Partial<Registration>>(data: Data) {
  const [miniProgramId, shareCode, openBoxActivityId] = await Promise.all([
    $Storage.get<string | undefined>(StorageKey.MiniprogramCodeId),
    $Storage.get<string | undefined>(StorageKey.ShareCode),
    $Storage.get<Id | undefined>(StorageKey.OpenBoxActivityId),
  ])
  return {
    mobile: '',
    miniProgramId,
    registerType: RegisterType.Mobile,
    subsiteId: getSubsiteText(),
    extValue: openBoxActivityId ? { openBoxActivityId } : null,
    ...data,
    // A field that was left empty does not undo the invitation that the visitor came by.
    shareCode: data.shareCode || shareCode,
  }
}

/**
 * Registers a member and logs them in. Gives what leaves the page afterwards; nothing if the member did not go through
 * with it. A failure reaches the caller: at once if `silent`, else after what it gives has told the member of it.
 */
export async function multiterminalPreRegisterV2(
  data: Partial<PassportsMemberLogin> & Partial<Registration>,
  silent = false,
  profile?: NewMemberProfile,
) {
  try {
    const answer = await passportsRegisterBindPlatesV2(await composeRegistration(data), silent)
    if (!answer) return undefined
    const login = answer.data
    getLoginHandlers().expectNewcomerGift()
    Loading.on('注册中')
    // The member is registered now, also when their data could not be loaded, and cannot register again.
    await initMemberDataV2(login, profile, silent)
      .catch(captureException)
      .finally(() => Loading.off())
    passportsTrackDataV2(login, true)
    tellLoginResult('注册', true)
    return () =>
      getState().tenant.entity?.supportMemberCard ? gotoCreateMemberCardV2() : loginGoBack(login.newMember)
  } catch (error) {
    tellLoginResult('注册', false)
    if (silent) throw error
    return async () => {
      const content = getFailureText(error, '服务端异常')
      if (content) await showDialog({ title: '提示', content, showCancel: false })
      throw error
    }
  }
}
