import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import type { RegisterReward } from '@/services/member/memberGift'
import { store } from '@/store/store'

import { NewcomerGiftPopup } from './NewcomerGiftPopup'

test('a gift of points alone shows them, also where the mall sends no list of coupons', async () => {
  const registerReward = { point: 50, coupons: null } as RegisterReward
  await render(
    <Provider store={store}>
      <NewcomerGiftPopup registerReward={registerReward} onClose={jest.fn()} />
    </Provider>,
  )
  expect(screen.getByText('50积分')).toBeTruthy()
})
