import { useState } from 'react'
import { Keyboard } from 'react-native'

import { PrivacyAgreementStyle } from '@/common/enums/setting'
import { showDialog } from '@/platform/overlays/dialog'
import { useStore } from '@/store/store'

/** The consent without which nobody logs in: a tick on the page, or in some malls a popup before the login. */
export function useConsent() {
  const style = useStore((state) => state.systemConfig.commonSetting?.privacyAgreementStyle)
  const asksInPopup = style === PrivacyAgreementStyle.Style2
  const [clauseChecked, setClauseChecked] = useState(false)
  /** What waits for the answer that the popup gets. */
  const [waiting, setWaiting] = useState<{ run: () => unknown }>()

  async function withConsent(run: () => unknown) {
    Keyboard.dismiss()
    if (clauseChecked) return run()
    if (asksInPopup) return setWaiting({ run })
    const { confirm } = await showDialog({
      content: '登录前请阅读并同意《用户协议》和《隐私政策》',
      confirmText: '同意并登录',
    })
    if (!confirm) return
    setClauseChecked(true)
    run()
  }

  const popup = {
    isPopupOpened: waiting !== undefined,
    onClose: () => setWaiting(undefined),
    onChangeChecked() {
      setClauseChecked(true)
      waiting?.run()
    },
  }
  return { asksInPopup, clauseChecked, setClauseChecked, withConsent, popup }
}
