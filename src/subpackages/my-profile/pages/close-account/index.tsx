import { useState } from 'react'
import { View } from 'react-native'

import { LogoutMode } from '@/common/enums/setting'
import { useAction } from '@/components/hooks/useAction'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { TextPage } from '@/features/member/agreements/TextPage'
import { useGoBack } from '@/page-shell/useGoBack'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { useWindow } from '@/platform/window'
import type { SettingAgreement } from '@/store/slices/systemConfig'
import { useStore } from '@/store/store'

import { settingsPage } from '../../settingsPage'
import { ClosingAgreement } from './ClosingAgreement'
import { startClosing, tellClosingFailure } from './startClosing'

/** Tells what closing the account means. Where the mall allows it in the app, it begins here. */
function CloseAccount() {
  const setting = useStore((state) => state.systemConfig.commonSetting)
  useLoginNeeded()
  return (
    <>
      <TextPage html={setting?.logoutModeTip ?? ''} />
      {setting?.logoutMode === LogoutMode.Online && <ClosingBar agreement={setting.logoutAgreement} />}
    </>
  )
}

function ClosingBar({ agreement }: { agreement?: SettingAgreement | null }) {
  const look = useLook()
  const { insets } = useWindow()
  const goBack = useGoBack()
  const [checked, setChecked] = useState(false)
  const closing = useAction(startClosing, tellClosingFailure)
  const asks = !!(agreement?.name || agreement?.agreementPrefix || agreement?.agreementSuffix)
  return (
    <View style={[look.bar, { paddingBottom: insets.bottom }]}>
      {asks && (
        <ClosingAgreement agreement={agreement} checked={checked} onToggle={() => setChecked(!checked)} />
      )}
      <View style={[look.buttons, !asks && look.alone]}>
        <ThemeButton type="default" style={look.button} onPress={goBack}>
          取消
        </ThemeButton>
        <ThemeButton style={look.button} disabled={asks && !checked} onPress={closing.run}>
          继续注销
        </ThemeButton>
      </View>
    </View>
  )
}

const useLook = createLook({
  bar: { borderTopWidth: 1, borderColor: '#edeeee', backgroundColor: '#fff' },
  buttons: { flexDirection: 'row', gap: 24, paddingHorizontal: 32, paddingBottom: 24 },
  alone: { paddingTop: 24 },
  button: { flex: 1, height: 88, borderRadius: 44 },
})

export default settingsPage(CloseAccount)
