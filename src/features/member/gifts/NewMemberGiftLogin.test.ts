import { act, screen } from '@testing-library/react-native'

import { sleep } from '@/common/pure/promises'
import { modal, ModalLevel } from '@/components/overlays/Modal'
import { handleBack } from '@/platform/navigation/back'
import { getRegisterEvent } from '@/services/member/memberGift'
import { changeLoginStatus } from '@/session/login/loginStatus'
import { saveMember } from '@/session/member/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'
import { openHome } from '@/store/testing/openPage'

import { newMemberGiftController } from './NewMemberGiftController'

jest.mock('@/services/member/memberGift')
jest.mock('@/session/mall/firstSubsite', () => ({ getSubsiteInitStatus: () => true }))

test('a member who logs in while the picture waits behind another modal is not asked to register', async () => {
  const pageConfig = '{"registerEventPicture":"https://mall.example/a.png"}'
  jest.mocked(getRegisterEvent).mockResolvedValue({ data: { pageConfig } } as never)
  dispatch({ type: SUBSITE_SAVE, payload: { id: 1, subsiteName: '' } })
  changeLoginStatus(false)
  await openHome(() => null)
  await act(async () => modal({ content: null, level: ModalLevel.AccountFreeze }))
  newMemberGiftController.register()
  await act(() => sleep())
  expect(getRegisterEvent).toHaveBeenCalledTimes(1)

  await act(async () => void dispatch(saveMember({ id: 1, userSession: 'session' })))
  await act(async () => void handleBack())
  await act(() => sleep(500))
  expect(screen.queryByLabelText('注册有礼')).toBeNull()
  expect(getRegisterEvent).toHaveBeenCalledTimes(1)
})
