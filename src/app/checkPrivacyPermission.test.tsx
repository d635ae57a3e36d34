import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import '@/platform/testing/patience'
import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { navigateTo, redirectTo } from '@/platform/navigation/router'
import { OverlayHost } from '@/platform/overlays/overlay'
import { store } from '@/store/store'

import { checkPrivacyPermission } from './checkPrivacyPermission'

let mockFaults = 1
jest.mock('./PrivacyPermission', () => {
  if (mockFaults-- > 0) throw new Error('The file has not come')
  return jest.requireActual('./PrivacyPermission')
})

const empty = { window: {}, load: async () => ({ default: () => null }) }

test('the question is asked although its file fails at first, and by the next page if the first one closes', async () => {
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
  jest.spyOn(console, 'warn').mockImplementation()
  void checkPrivacyPermission().then(onAccepted)
  const firstQuestion = await screen.findByText('同意')

  await act(() => redirectTo({ url: '/subpackages/next/index' }))
  await waitFor(() => expect(screen.queryByText('同意') === firstQuestion).toBe(false))
  fireEvent.press(await screen.findByText('同意'))
  await waitFor(() => expect(screen.queryByText('同意')).toBeNull())
  expect(onAccepted).toHaveBeenCalledTimes(1)
})
