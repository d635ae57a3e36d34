import { PassportsMemberLoginResult } from '@/common/enums/member'
import { appRouter } from '@/platform/navigation/appRouter'
import { backWithParams } from '@/platform/navigation/backParams'
import { closeCoveredPages, getCurrentPages, switchTab } from '@/platform/navigation/router'
import type { PassportsMemberLogin } from '@/services/member/passport'
import { forgetLoginTarget } from '@/store/loginTarget'
import { $Storage, StorageKey } from '@/store/storage'
import { getHomePathByTenant, getLoginPathByTenant } from '@/store/tenant'

import { getLoginHandlers } from './loginHandlers'

/** What the open-card page is told of a login. It is kept in memory: in an address, anybody could write it. */
export interface OpenCardLogin {
  mobile: string
  /** The member is registered together with the card. */
  needCoerceCreateCard: boolean
  avatarUrl: string
  nickName: string
  isMobileLogin: boolean
  /** With `iv`, what proves the login to the registration. */
  encryptedData: string
  iv: string
}

const openCardPage = '/subpackages/create-member-card/index'

/** Puts the open-card page in the place of this one. Without a login, it completes the card of the present member. */
export function gotoCreateMemberCardV2(login: Partial<PassportsMemberLogin> = {}, isMobileLogin = false) {
  const { mobile, encryptedData = '', iv = '', avatarUrl = '', nickName = '', loginResult } = login
  const needCoerceCreateCard = loginResult === PassportsMemberLoginResult.CreateCardRegister
  const record: OpenCardLogin | undefined = mobile
    ? { mobile, needCoerceCreateCard, avatarUrl, nickName, isMobileLogin, encryptedData, iv }
    : undefined
  appRouter.redirectTo({ url: openCardPage, record })
}

/** Leaves for the page that the member came from, and goes on from there to where the link led, if one led here. */
export async function loginGoBack(isNewcomerGiftPopupOpened: boolean, num = 1) {
  const link = await $Storage.get<{ type: string; params: { target: string } } | null>(
    StorageKey.LoginOperator,
    null,
  )
  const pagesBelow = getCurrentPages().length - 1
  if (pagesBelow < 1) {
    await switchTab({ url: getHomePathByTenant() })
    return
  }
  backWithParams({
    num: num > pagesBelow ? 1 : num,
    data: { isLogin: true, isNewcomerGiftPopupOpened },
    success() {
      // A notification may have led the visitor on from an earlier login page.
      const loginPages = getCurrentPages().filter(({ path }) => path === getLoginPathByTenant())
      closeCoveredPages(loginPages.map(({ key }) => key))
      if (!link) return
      forgetLoginTarget()
      getLoginHandlers().followLink(link.type, link.params)
    },
  })
}
