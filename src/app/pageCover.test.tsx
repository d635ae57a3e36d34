import { act, render, screen } from '@testing-library/react-native'

import { pendingPromise } from '@/common/pure/promises'
import { OverlayHost } from '@/platform/overlays/overlay'
import { getSplashAds } from '@/services/mall/splashAd'

import { checkGuidePage } from './checkGuidePage'
import { initSplash } from './splash/initSplash'

let mockLeaveGuide: () => void

jest.useFakeTimers()
jest.mock('@/services/mall/splashAd')
jest.mock('./GuidePage', () => ({
  GuidePage({ onReachEnd }: { onReachEnd: () => void }) {
    mockLeaveGuide = onReachEnd
    return null
  },
}))

test('who leaves the guide before the advert is known sees no page until there turns out to be none', async () => {
  const [answered, answer] = pendingPromise()
  jest.mocked(getSplashAds).mockReturnValue(answered.then(() => ({ data: null })) as never)
  render(<OverlayHost />)
  void initSplash(checkGuidePage())
  await act(() => jest.advanceTimersByTimeAsync(0))
  await act(async () => mockLeaveGuide())
  screen.getByTestId('page-cover')

  await act(async () => answer())
  expect(screen.toJSON()).toBeNull()
})
