import { act, render } from '@testing-library/react-native'

import { AppNavigator, loadFirstPage } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { getCurrentPages } from '@/platform/navigation/router'

import { useRedirect } from './useRedirect'

const blank = { window: {}, load: async () => ({ default: () => null }) }

function OldPage() {
  useRedirect('/new/index?id=7')
  return null
}

test('an old address that the app starts with leads to its new page', async () => {
  installAppConfig({
    pages: {
      'pages/home/index': blank,
      'new/index': blank,
      'old/index': { window: {}, load: async () => ({ default: OldPage }) },
    },
    tabBar: { list: [{ pagePath: 'pages/home/index' }] },
    window: {},
  })
  await loadFirstPage('/old/index')
  render(<AppNavigator url="/old/index" />)
  await act(async () => {})
  expect(getCurrentPages().map(({ path }) => path)).toEqual(['/pages/home/index', '/new/index'])
})
