import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'

import '@/platform/testing/patience'
import { navigateTo, redirectTo } from '@/platform/navigation/router'
import { openHome } from '@/store/testing/openPage'

import { checkPrivacyPermission } from './checkPrivacyPermission'

let mockFaults = 1
jest.mock('./PrivacyPermission', () => {
  if (mockFaults-- > 0) throw new Error('The file has not come')
  return jest.requireActual('./PrivacyPermission')
})

test('the question is asked although its file fails at first, and by the next page if the first one closes', async () => {
  await openHome(() => null, { 'subpackages/first/index': () => null, 'subpackages/next/index': () => null })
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
