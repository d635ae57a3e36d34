import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { pendingPromise, sleep } from '@/common/pure/promises'
import { OverlayHost } from '@/platform/overlays/overlay'
import { getSplashAds } from '@/services/mall/splashAd'
import { $Storage, StorageKey } from '@/store/storage'
import { store } from '@/store/store'

import { coverPages } from '../pageCover'
import { initSplash } from './initSplash'

jest.mock('@/services/mall/splashAd')
jest.mock('@/session/tracking/tracker')
jest.mock('@/platform/media/video', () => ({ VideoPlayer: () => null }))

test('a video advert without pictures covers the pages while it waits for the guide, and shows at its end', async () => {
  const config = { countdown: null, pictureContent: null, videoContent: { video: [{ path: 'spring.mp4' }] } }
  const advert = { id: 1, contentType: 'VIDEO', triggerConfig: null, config: JSON.stringify(config) }
  jest.mocked(getSplashAds).mockResolvedValue({ data: advert } as never)
  render(
    <Provider store={store}>
      <OverlayHost />
    </Provider>,
  )
  const [guide, leaveGuide] = pendingPromise()
  act(coverPages)
  const closed = initSplash(guide)
  await act(() => sleep())
  screen.getByTestId('page-cover')
  expect(screen.queryByText('跳过')).toBeNull()
  expect(await $Storage.get(StorageKey.SplashAds)).toBeUndefined()

  await act(async () => leaveGuide())
  screen.getByLabelText('广告视频')
  fireEvent.press(screen.getByText('跳过'))
  expect(await closed).toBe(true)
  expect(screen.toJSON()).toBeNull()
  expect(await $Storage.get(StorageKey.SplashAds)).toMatchObject({ id: 1 })
}, 30_000)
