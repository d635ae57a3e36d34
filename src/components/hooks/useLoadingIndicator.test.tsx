import { render, screen } from '@testing-library/react-native'

import { AppNavigator, loadFirstPage } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { OverlayHost } from '@/platform/overlays/overlay'

import { useLoadingIndicator } from './useLoadingIndicator'

function SlowPage() {
  useLoadingIndicator(true)
  return null
}

test('the page with which the app starts shows that it loads', async () => {
  const home = 'pages/home/index'
  installAppConfig({
    pages: { [home]: { window: {}, load: async () => ({ default: SlowPage }) } },
    tabBar: { list: [{ pagePath: home }] },
    window: {},
  })
  await loadFirstPage(home)
  render(
    <>
      <AppNavigator />
      <OverlayHost />
    </>,
  )
  expect(await screen.findByLabelText('加载中')).toBeTruthy()
})
