import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { Provider } from 'react-redux'

import { OverlayHost } from '@/platform/overlays/overlay'
import { syncHotUpdate } from '@/platform/partners/hotUpdate'
import { client } from '@/services/client'
import { $Storage, StorageKey } from '@/store/storage'
import { store } from '@/store/store'

import { checkUpdate } from './checkUpdate'

jest.mock('@/platform/partners/hotUpdate', () => ({ syncHotUpdate: jest.fn(async () => undefined) }))

const version = {
  forceUpdate: true,
  isForce: false,
  description: '会员码更快\r\n修复问题',
  iosDownloadUrl: 'itms-apps://apps.example/app/id1',
  androidDownloadUrl: 'https://mall.example/android',
}

async function check(data: object) {
  client.defaults.adapter = async (config) => ({ data, status: 200, statusText: '', headers: {}, config })
  void checkUpdate()
  await act(() => jest.advanceTimersByTimeAsync(1000))
}

const tap = (label: string) => act(async () => fireEvent.press(screen.getByText(label)))

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  render(
    <Provider store={store}>
      <OverlayHost />
    </Provider>,
  )
})
afterEach(() => jest.useRealTimers())

test('without a new version, or when the member does not want it, new scripts are looked for', async () => {
  await check({ forceUpdate: false })
  expect(syncHotUpdate).toHaveBeenCalledTimes(1)
  await check(version)
  expect(syncHotUpdate).toHaveBeenCalledTimes(1)
  screen.getByText('会员码更快')
  screen.getByText('修复问题')
  await tap('取消')
  expect(syncHotUpdate).toHaveBeenCalledTimes(2)
})

test('a new version that must be taken, even without a description, begins with an empty storage', async () => {
  await $Storage.set(StorageKey.PrivacyAccepted, true)
  await check({ ...version, isForce: true, description: null })
  expect(screen.queryByText('取消')).toBeNull()
  await tap('确定')
  expect(await $Storage.get(StorageKey.PrivacyAccepted)).toBeUndefined()
  expect(Linking.openURL).toHaveBeenCalledWith(version.iosDownloadUrl)
  expect(syncHotUpdate).not.toHaveBeenCalled()
  screen.getByText('确定')
})
