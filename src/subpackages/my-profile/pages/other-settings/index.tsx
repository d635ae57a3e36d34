import { appRouter } from '@/platform/navigation/appRouter'

import { SettingRow } from '../../SettingRow'
import { settingsPage } from '../../settingsPage'

const openClosing = () => appRouter.navigateTo({ url: '/subpackages/my-profile/pages/close-account/index' })

function OtherSettings() {
  return <SettingRow label="注销账户" description="注销后无法恢复，请谨慎操作" onPress={openClosing} />
}

export default settingsPage(OtherSettings)
