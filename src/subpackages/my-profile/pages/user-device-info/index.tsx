import { useLoad } from '@/components/hooks/useLoad'
import { device } from '@/platform/device/device'
import { getDeviceId } from '@/platform/device/deviceId'

import { DisclosureList } from '../../disclosure/DisclosureList'
import { maskDeviceId } from '../../disclosure/masks'
import { settingsPage } from '../../settingsPage'

const readDevice = async () => ({ ...device, uniqueId: maskDeviceId(await getDeviceId()) })

const use = { purpose: '账号安全，兼容性判断', scenario: '用户每次使用APP时', collected: '收集1条' }

function UserDeviceInfo() {
  const { data } = useLoad(readDevice, [], undefined, { keep: true })
  return (
    <DisclosureList
      items={[
        { ...use, title: '设备名称', content: data?.deviceName },
        { ...use, title: '操作系统版本', content: data?.systemName },
        { ...use, title: '设备型号', content: data?.model },
        { ...use, title: '设备标识符', content: data?.uniqueId },
      ]}
    />
  )
}

export default settingsPage(UserDeviceInfo)
