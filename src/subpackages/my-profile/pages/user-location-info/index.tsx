import { useLoad } from '@/components/hooks/useLoad'
import { $Storage, StorageKey } from '@/store/storage'

import { DisclosureList } from '../../disclosure/DisclosureList'
import { maskPosition } from '../../disclosure/masks'
import { settingsPage } from '../../settingsPage'

async function readPosition() {
  const stored = await $Storage.get<string | undefined>(StorageKey.LatitudeAndLongitude)
  return stored
    ? { collected: '收集一条', content: maskPosition(JSON.parse(stored)) }
    : { collected: '未收集' }
}

function UserLocationInfo() {
  const { data: position } = useLoad(readPosition, [], undefined, { keep: true })
  return (
    <DisclosureList
      items={[
        {
          title: '地理位置信息',
          purpose: '展示与位置相关的商品或服务',
          scenario: '获取用户授权后',
          ...position,
        },
      ]}
    />
  )
}

export default settingsPage(UserLocationInfo)
