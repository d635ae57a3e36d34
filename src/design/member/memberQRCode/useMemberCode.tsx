import { useState } from 'react'

import { checkLoginByTenant } from '@/session/login/loginPage'
import { getState, useStore } from '@/store/store'

import MemberQRCode from './MemberQRCode'

/** The member's code for a component that has an entry to it. While it is closed, no codes are loaded. */
export function useMemberCode() {
  const member = useStore((state) => state.member.entity?.id)
  const [modal, setModal] = useState<{ member?: number; isOpened: boolean }>()
  return {
    /** Sends visitors to log in. */
    openCode: () => {
      if (checkLoginByTenant()) setModal({ member: getState().member.entity?.id, isOpened: true })
    },
    /** It ends with the login of the member who opened it. */
    codeModal: modal && modal.member === member && (
      <MemberQRCode
        isOpened={modal.isOpened}
        onClose={() => setModal({ member, isOpened: false })}
        onDismiss={() => setModal(undefined)}
      />
    ),
  }
}
