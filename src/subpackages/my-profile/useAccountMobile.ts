import { useEffect, useEffectEvent } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { eventCenter } from '@/platform/events'
import { captureException } from '@/services/errorReporter'
import { getMaskProfileMine } from '@/services/member/memberAccount'
import { getPasswordModifiablePaymentModes } from '@/services/payment/payment'
import { savePasswordModifiablePaymentModes } from '@/session/member/profile'
import { Events } from '@/store/events'
import { dispatch, getState, useStore } from '@/store/store'

const loadMobile = async () => (await getMaskProfileMine()).data.mobile

async function loadAccount(signal: AbortSignal) {
  const { data: modes } = await getPasswordModifiablePaymentModes()
  if (signal.aborted) return undefined
  dispatch(savePasswordModifiablePaymentModes(modes))
  return loadMobile()
}

/** The member's number as the back end masks it. Before it, the store gets the payment modes that have a password. */
export function useAccountMobile() {
  const memberId = useStore((state) => state.member.entity?.id)
  const mobile = useLoad(memberId !== undefined && loadAccount, [], captureException)

  // Each change of the member's record counts as a login. Another member's account is loaded anew anyway.
  const onLogin = useEffectEvent(() => {
    if (getState().member.entity?.id === memberId) void mobile.change(loadMobile)
  })
  useEffect(() => {
    const listener = () => onLogin()
    eventCenter.on(Events.MemberLogin, listener)
    return () => eventCenter.off(Events.MemberLogin, listener)
  }, [])
  return mobile
}
