import { isAlipayMiniProgram, isWechatMiniProgram } from '@/common/pure/platforms'
import { getCurrentPages } from '@/platform/navigation/router'
import { showToast } from '@/platform/overlays/toast'
import { captureException } from '@/services/errorReporter'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { checkLogin, getCurrentSubsite } from '@/store/selectors'
import { $Storage, StorageKey } from '@/store/storage'

import { askFirst } from './askFirst'
import { type LinkOperator, type Middleware, OperatorType } from './dispatcher'
import { getTarget } from './targets'

/** A page that a scanned code opened: after a login, the member goes on from there. */
const codePage = 'subpackages/miniprogram-code/index'

/** A popup would open over a page that the member has left for the login. */
const opensAfterLogin = ({ type }: LinkOperator) =>
  type !== OperatorType.Popup && getCurrentPages().at(-1)?.route !== codePage

/** Sends visitors to log in first. The login page follows the remembered link afterwards. */
export const checkLoginMiddleware: Middleware = (next) => (operator) => {
  if (checkLogin() || !getTarget(operator.params.target).forMembers) return next(operator)
  $Storage.set(StorageKey.LoginOperator, opensAfterLogin(operator) ? operator : null).catch(captureException)
  navigateToLoginByTenant({ from: 'checkLoginMiddleware' })
}

const circlePointTargets = [
  'service.quickPointMerchant',
  'service.businessCirclePoint',
  'credit.businessCirclePoint',
  'credit.quickPointMerchant',
]

/** In a mini program, the mall needs an account with the maker of that platform. */
export const checkCirclePointPluginMiddleware: Middleware = (next) => (operator) => {
  const subsite = getCurrentSubsite()
  const isMissing =
    (isWechatMiniProgram() && !subsite?.wechatMchId) || (isAlipayMiniProgram() && !subsite?.alipayMchId)
  if (!isMissing || !circlePointTargets.includes(operator.params.target)) return next(operator)
  showToast({ title: '该门店暂未开通', duration: 3000 })
}

/** Not every mall invoices parking. */
export const parkingInvoiceMiddleware: Middleware = (next) => async (operator) => {
  if (operator.params.target !== 'service.parkingInvoice') return next(operator)
  const { isParkingInvoiced } = await import('@/session/parking/isParkingInvoiced')
  const isInvoiced = await askFirst(isParkingInvoiced)
  if (isInvoiced) return next(operator)
  if (isInvoiced === false) showToast({ title: '暂不支持，请您联系客服咨询' })
}

/**
 * The page that sets a password must know whose it is. All that it shows has just been looked up, so that it may show it
 * whoever has made the link.
 */
export const passwordEditorMiddleware: Middleware = (next) => async (operator) => {
  if (operator.params.target !== 'service.passwordEditor') return next(operator)
  const { findPassword } = await import('@/session/login/findPassword')
  const password = await askFirst(() => findPassword(operator.params.paymentMode))
  if (password)
    return next({ ...operator, params: { ...operator.params, ...password, isFromOutside: false } })
}
