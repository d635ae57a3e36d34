import { getPosition } from '@/platform/device/geolocation'
import { $Storage, StorageKey } from '@/store/storage'
import { getState } from '@/store/store'

import { locateMember } from './locateMember'

jest.mock('@/platform/device/geolocation')

test('a member who is located finds that among the collected information', async () => {
  jest.mocked(getPosition).mockResolvedValue({ latitude: 30.27, longitude: 120.12 })
  await locateMember()
  const { lat: latitude, lon: longitude } = getState().subsite.location!
  expect(JSON.parse(await $Storage.get(StorageKey.LatitudeAndLongitude))).toEqual({ latitude, longitude })
})
