import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import '@/platform/testing/patience'
import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { navigateTo, redirectTo } from '@/platform/navigation/router'
import { OverlayHost } from '@/platform/overlays/overlay'
import { store } from '@/store/store'

import { checkPrivacyPermission } from './checkPrivacyPermission'

const empty = { window: {}, load: async () => ({ default: () => null }) }

test('a page that closes before the member has decided leaves the question to the next one', async () => {
  installAppConfig({
    pages: { 'pages/home/index': empty, 'subpackages/first/index': empty, 'subpackages/next/index': empty },
    tabBar: { list: [{ pagePath: 'pages/home/index' }] },
    window: {},
  })
  render(
    <Provider store={store}>
      <AppNavigator />
      <OverlayHost />
    </Provider>,
  )
  await act(() => navigateTo({ url: '/subpackages/first/index' }))
  const onAccepted = jest.fn()
  void checkPrivacyPermission().then(onAccepted)
  const firstQuestion = await screen.findByText('同意')

  await act(() => redirectTo({ url: '/subpackages/next/index' }))
  await waitFor(() => expect(screen.queryByText('同意') === firstQuestion).toBe(false))
  fireEvent.press(await screen.findByText('同意'))
  await waitFor(() => expect(screen.queryByText('同意')).toBeNull())
  expect(onAccepted).toHaveBeenCalledTimes(1)
})
