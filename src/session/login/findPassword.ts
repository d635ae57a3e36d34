import { PasswordModifiablePaymentModeGroupType, PaymentMode } from '@/common/enums/payment'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { getPasswordModifiablePaymentModes } from '@/services/payment/payment'
import type { PasswordModifiablePaymentMode } from '@/store/slices/profile'
import { dispatch, getState } from '@/store/store'

import { savePasswordModifiablePaymentModes } from '../member/profile'
import { requestErrorHandler } from '../requestErrorHandler'

/** Several payment modes can share one password, the member's own. */
export function passwordOf({ paymentMode, name, groupType, groupName }: PasswordModifiablePaymentMode) {
  const isShared = groupType === PasswordModifiablePaymentModeGroupType.MemberPassword
  return {
    paymentMode: isShared ? PaymentMode.MemberPassword : paymentMode,
    paymentModeName: isShared ? groupName : name,
  }
}

/** What is to be known of the password of a payment mode before it can be set. The member hears why there is none. */
export async function findPassword(paymentMode: unknown) {
  if (!paymentMode) {
    showToast({ title: '缺少支付方式参数' })
    return undefined
  }
  try {
    const { data: modes } = await showLoadingWhile(
      { title: '正在加载', mask: true },
      getPasswordModifiablePaymentModes,
    )
    dispatch(savePasswordModifiablePaymentModes(modes))
    const mode = modes.find((entry) => entry.paymentMode === paymentMode)
    if (!mode) {
      showToast({ title: '对不起，密码重置功能暂未开启，请先联系客服' })
      return undefined
    }
    return { mobile: getState().profile.entity?.mobile, type: 'password', ...passwordOf(mode) }
  } catch (error) {
    requestErrorHandler(error, '接口错误')
    return undefined
  }
}
