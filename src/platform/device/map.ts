import { Linking, Platform } from 'react-native'

import { outsideApp } from '../appState'
import { MemberError } from '../MemberError'
import { showDialog } from '../overlays/dialog'
import { hasStandIns, notAvailable } from '../sampleMall'
import type { Position } from './geolocation'

interface Place extends Position {
  name?: string | null
  address?: string | null
}

function addressInMap({ latitude, longitude, name, address }: Place) {
  const point = `${latitude},${longitude}`
  // Android ends the label at its first bracket.
  const label = encodeURIComponent(name || address || point)
    .replaceAll('(', '%28')
    .replaceAll(')', '%29')
  return Platform.OS === 'ios'
    ? `https://maps.apple.com/?ll=${point}&q=${label}`
    : `geo:${point}?q=${point}(${label})`
}

/** Shows a place in the phone's map. Fails with a message for the member. */
export async function openLocation(place: Place) {
  const { latitude, longitude, name, address } = place
  if (!(Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180)) throw new MemberError('位置信息无效')
  if (Platform.OS !== 'web') {
    await Linking.openURL(addressInMap(place)).catch(() => {
      throw new MemberError('未找到可用的地图应用')
    })
    return
  }
  if (!hasStandIns) throw notAvailable('地图')
  const content = [name, address, `${latitude}, ${longitude}`].filter(Boolean).join('\n')
  await outsideApp(() =>
    showDialog({ title: '地图（模拟）', content, showCancel: false, confirmText: '返回' }),
  )
}
