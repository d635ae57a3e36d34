import { act, fireEvent, screen } from '@testing-library/react-native'

import { ReserveServiceOrderStatus } from '@/common/enums/reservation'
import {
  getServiceReservedActivityOrders,
  postServiceReservedActivityOrderQRCode,
} from '@/services/reservations/serviceReservation'
import { saveMember } from '@/session/member/member'
import { dispatch } from '@/store/store'
import { openPage } from '@/store/testing/openPage'

import Reservations from '.'

jest.mock('@/services/reservations/serviceReservation')
jest.useFakeTimers()

test('while the code of one reservation loads, no other takes its place', async () => {
  const result = [1, 2].map((id) => ({ id, orderStatus: ReserveServiceOrderStatus.Payment }))
  jest.mocked(getServiceReservedActivityOrders).mockResolvedValue({ data: { result, totalPage: 1 } } as never)
  jest.mocked(postServiceReservedActivityOrderQRCode).mockReturnValue(new Promise(() => {}))
  dispatch(saveMember({ id: 7, userSession: 'first' }))
  await openPage('/subpackages/reserve-service/pages/orders/index', Reservations)
  await act(async () => screen.getAllByText('二维码').forEach((button) => void fireEvent.press(button)))
  expect(jest.mocked(postServiceReservedActivityOrderQRCode).mock.calls).toEqual([[1]])
})
