import { act, render } from '@testing-library/react-native'

import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { navigateBack, navigateTo } from '@/platform/navigation/router'
import { loginGoBack } from '@/session/login/loginReturn'

import { useLoginReturn } from './useLoginReturn'

const onReturn = jest.fn()

function Home() {
  useLoginReturn(onReturn)
  return null
}

test('a page hears once that the member has logged in', async () => {
  const other = '/subpackages/other/index'
  installAppConfig({
    pages: {
      'pages/home/index': { window: {}, load: async () => ({ default: Home }) },
      [other.slice(1)]: { window: {}, load: async () => ({ default: () => null }) },
    },
    tabBar: { list: [{ pagePath: 'pages/home/index' }] },
    window: {},
  })
  render(<AppNavigator url="/" />)
  await act(async () => {})
  for (const [leave, times] of [
    [navigateBack, 0],
    [() => loginGoBack(false), 1],
    [navigateBack, 1],
  ] as const) {
    await act(() => navigateTo({ url: other }))
    await act(async () => void (await leave()))
    expect(onReturn).toHaveBeenCalledTimes(times)
  }
})
