import { act, render } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'

import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { navigateTo } from '@/platform/navigation/router'
import { splitUrl } from '@/platform/navigation/url'
import { OverlayHost } from '@/platform/overlays/overlay'
import { store } from '@/store/store'

/** Opens a page over an empty home page. A route keeps the first component that a test file gives it. */
export async function openPage(url: string, Page: ComponentType) {
  installAppConfig({
    pages: {
      'pages/home/index': { window: {}, load: async () => ({ default: () => null }) },
      [splitUrl(url).route]: { window: {}, load: async () => ({ default: Page }) },
    },
    tabBar: { list: [{ pagePath: 'pages/home/index' }] },
    window: {},
  })
  render(
    <Provider store={store}>
      <AppNavigator />
      <OverlayHost />
    </Provider>,
  )
  await act(async () => {})
  await act(() => navigateTo({ url }))
}
