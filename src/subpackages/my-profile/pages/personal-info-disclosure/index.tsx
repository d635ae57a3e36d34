import { Text } from 'react-native'

import { createLook } from '@/components/look'
import { appRouter } from '@/platform/navigation/appRouter'

import { ScrollViewFlex } from '../../ScrollViewFlex'
import { SettingRow } from '../../SettingRow'
import { settingsPage } from '../../settingsPage'

const pages = '/subpackages/my-profile/pages'

const lists = [
  { label: '用户基本信息', url: `${pages}/user-basic-info/index` },
  { label: '使用过程信息', url: `${pages}/user-process-info/index` },
  { label: '位置信息', url: `${pages}/user-location-info/index` },
  { label: '设备信息', url: `${pages}/user-device-info/index` },
]

/** Leads to the lists of what the app collects. */
function PersonalInfoDisclosure() {
  const look = useLook()
  return (
    <ScrollViewFlex style={look.page}>
      <Text style={look.header}>
        您可以在这里查阅我们收集了哪些个人信息，以及收集的目的和场景。敏感内容已隐去部分字符。
      </Text>
      {lists.map(({ label, url }) => (
        <SettingRow key={url} label={label} style={look.row} onPress={() => appRouter.navigateTo({ url })} />
      ))}
    </ScrollViewFlex>
  )
}

const useLook = createLook({
  page: { paddingHorizontal: 64 },
  header: { marginTop: 48, marginBottom: 32, fontSize: 26, lineHeight: 42, color: '#888' },
  row: { marginHorizontal: 0 },
})

export default settingsPage(PersonalInfoDisclosure)
