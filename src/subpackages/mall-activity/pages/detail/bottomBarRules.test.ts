import { MallActivityType, RegistrationStatus } from '@/common/enums/mallActivity'

import { getMainButton } from './bottomBarRules'

test('a visitor may tap the button of an activity that is not for everybody, a member who does not fit may not', () => {
  const activity = {
    id: 1,
    basicInfo: { type: MallActivityType.Exhibition },
    ticketPurchaseInfo: {
      id: 1,
      participationStatus: RegistrationStatus.Started,
      availableStock: 3,
      memberPurchasable: false,
    },
  }
  expect(getMainButton(activity, false)).toEqual({ label: '立即购买', look: 'active' })
  expect(getMainButton(activity, true).look).toBe('disabled')
})

test('an activity of a kind and in a state that the app does not know can be tried', () => {
  const activity = {
    id: 1,
    basicInfo: { type: 'CAMP' as MallActivityType },
    ticketPurchaseInfo: {
      id: 1,
      participationStatus: 'PREFERRED' as RegistrationStatus,
      availableStock: 3,
    },
  }
  expect(getMainButton(activity, true)).toEqual({ label: '立即报名', look: 'active' })
})
