import {
  changeSubsiteMiddleware,
  goBackHomeMiddleware,
  goBackMiddleware,
  makePhoneCallMiddleware,
  openAppMiddleware,
} from './actions'
import { addMiddlewareOnOperator } from './dispatcher'
import {
  checkCirclePointPluginMiddleware,
  checkLoginMiddleware,
  parkingInvoiceMiddleware,
  passwordEditorMiddleware,
} from './gates'
import { navigateMiddleware, openWeappMiddleware } from './pageLinks'
import { popupMiddleware } from './popups'

/** Called once, before the first link can be followed. Each handler decides before those that stand below it. */
export const installLinkHandlers = ({ showMemberCode }: { showMemberCode: () => void }) =>
  addMiddlewareOnOperator(
    makePhoneCallMiddleware,
    checkLoginMiddleware,
    checkCirclePointPluginMiddleware,
    parkingInvoiceMiddleware,
    passwordEditorMiddleware,
    popupMiddleware(showMemberCode),
    openAppMiddleware,
    changeSubsiteMiddleware,
    goBackMiddleware,
    goBackHomeMiddleware,
    openWeappMiddleware,
    navigateMiddleware,
  )
