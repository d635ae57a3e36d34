import { act } from '@testing-library/react-native'

import { navigateBack } from '@/platform/navigation/router'
import { loginGoBack } from '@/session/login/loginReturn'
import { leave, openHome } from '@/store/testing/openPage'

import { useLoginReturn } from './useLoginReturn'

const onReturn = jest.fn()

test('a page hears once that the member has logged in', async () => {
  await openHome(() => void useLoginReturn(onReturn))
  for (const [goBack, times] of [
    [navigateBack, 0],
    [() => loginGoBack(false), 1],
    [navigateBack, 1],
  ] as const) {
    await leave()
    await act(async () => void (await goBack()))
    expect(onReturn).toHaveBeenCalledTimes(times)
  }
})
