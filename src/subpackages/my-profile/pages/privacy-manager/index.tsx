import { type ReactNode, useState } from 'react'
import { Platform, Text, View } from 'react-native'

import { AgreementType } from '@/common/enums/member'
import { useAction } from '@/components/hooks/useAction'
import { SwitchPlus } from '@/components/inputs/SwitchPlus'
import { AgreementLink } from '@/features/member/AgreementLink'
import { openPermissionSettings } from '@/platform/device/permissions'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showToast } from '@/platform/overlays/toast'
import { captureException } from '@/services/errorReporter'
import { AGREEMENTS } from '@/services/member/agreement'
import { getPrivacySwitches, type PrivacySwitches, setPrivacySwitch } from '@/session/privacySwitches'

import { ScrollViewFlex } from '../../ScrollViewFlex'
import { SettingRow, useSettingRowLook } from '../../SettingRow'
import { settingsPage } from '../../settingsPage'

function openPermissions() {
  if (Platform.OS === 'web') showToast({ title: '请在浏览器的网站设置中管理权限' })
  else openPermissionSettings().catch(captureException)
}

const openAgreement = (title: AgreementType) =>
  appRouter.navigateTo({
    url: pageUrl('/subpackages/my-profile/pages/privacy-agreement/index', { id: AGREEMENTS, title }),
  })

/** What the member allows the app to find out. */
function PrivacyManager() {
  return (
    <ScrollViewFlex>
      <SwitchRow name="analysis" label="使用情况分析">
        允许记录浏览与点击，帮助我们改进商品与服务。关闭后不影响正常使用，详见
        <AgreementLink type={AgreementType.Privacy}>《隐私协议》</AgreementLink>
      </SwitchRow>
      <SwitchRow name="position" label="按位置推荐门店">
        允许在打开应用时根据位置选择最近的门店。关闭后，本机保存的位置将被删除
      </SwitchRow>
      <SettingRow label="系统权限管理" onPress={openPermissions} />
      <SettingRow label={AgreementType.Privacy} onPress={() => openAgreement(AgreementType.Privacy)} />
    </ScrollViewFlex>
  )
}

function SwitchRow({
  name,
  label,
  children,
}: {
  name: keyof PrivacySwitches
  label: string
  children: ReactNode
}) {
  const look = useSettingRowLook()
  const [isOn, setOn] = useState(getPrivacySwitches()[name])
  const flip = useAction(
    () => setPrivacySwitch(name, !isOn).finally(() => setOn(getPrivacySwitches()[name])),
    (error) => {
      captureException(error)
      showToast({ title: '设置失败，请重试' })
    },
  )
  return (
    <View style={look.row}>
      <View style={look.texts}>
        <Text style={look.label}>{label}</Text>
        <Text style={look.description}>{children}</Text>
      </View>
      <SwitchPlus label={label} checked={isOn} onChange={flip.run} />
    </View>
  )
}

export default settingsPage(PrivacyManager)
