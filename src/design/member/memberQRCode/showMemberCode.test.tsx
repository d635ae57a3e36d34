import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { sleep } from '@/common/pure/promises'
import { AppNavigator } from '@/platform/navigation/AppNavigator'
import { installAppConfig } from '@/platform/navigation/pageTable'
import { OverlayHost } from '@/platform/overlays/overlay'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch, store } from '@/store/store'

import { showMemberCode } from './showMemberCode'

jest.mock('@/services/member/memberCode', () => ({
  getMembersMineQrcode: async () => ({ data: { code: '1' } }),
}))
jest.mock('@/services/mall/structure', () => ({ getStructuresById: async () => ({ data: {} }) }))
jest.mock('@/services/member/memberCardLevel', () => ({}))

test('the code goes with the session of the member who opened it', async () => {
  installAppConfig({
    pages: { 'pages/home/index': { window: {}, load: async () => ({ default: () => null }) } },
    tabBar: { list: [{ pagePath: 'pages/home/index' }] },
    window: {},
  })
  dispatch({ type: MEMBER_SAVE, payload: { id: 1, userSession: 'session' } })
  render(
    <Provider store={store}>
      <AppNavigator />
      <OverlayHost />
    </Provider>,
  )
  await act(async () => showMemberCode())
  await screen.findByText('点击刷新二维码')
  await act(async () => void dispatch({ type: MEMBER_SAVE, payload: null }))
  await act(() => sleep(50))
  expect(screen.queryByLabelText('会员码')).toBeNull()
})
