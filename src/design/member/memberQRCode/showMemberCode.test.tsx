import { act, screen } from '@testing-library/react-native'

import { sleep } from '@/common/pure/promises'
import { MEMBER_SAVE } from '@/store/slices/member'
import { dispatch } from '@/store/store'
import { openHome } from '@/store/testing/openPage'

import { showMemberCode } from './showMemberCode'

jest.mock('@/services/member/memberCode', () => ({
  getMembersMineQrcode: async () => ({ data: { code: '1' } }),
}))
jest.mock('@/services/mall/structure', () => ({ getStructuresById: async () => ({ data: {} }) }))
jest.mock('@/services/member/memberCardLevel', () => ({}))

test('the code goes with the session of the member who opened it', async () => {
  dispatch({ type: MEMBER_SAVE, payload: { id: 1, userSession: 'session' } })
  await openHome(() => null)
  await act(async () => showMemberCode())
  await screen.findByText('点击刷新二维码')
  await act(async () => void dispatch({ type: MEMBER_SAVE, payload: null }))
  await act(() => sleep(50))
  expect(screen.queryByLabelText('会员码')).toBeNull()
})
