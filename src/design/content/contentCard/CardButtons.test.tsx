import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { appRouter } from '@/platform/navigation/appRouter'
import { getAvailableSubsites } from '@/session/mall/availableSubsites'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch, store } from '@/store/store'

import { CardButtons, ContentCardController } from './CardButtons'

jest.mock('@/session/mall/availableSubsites')
jest.mock('@/platform/overlays/toast')

test('a note can be begun at the second tap where the malls had not been found', async () => {
  const open = jest.spyOn(appRouter, 'navigateTo').mockImplementation()
  const mall = { id: 1, subsiteName: '澜枫广场' }
  dispatch({ type: SUBSITE_SAVE, payload: mall })
  jest.mocked(getAvailableSubsites).mockResolvedValueOnce([]).mockResolvedValueOnce([mall])
  render(
    <Provider store={store}>
      <CardButtons controller={[ContentCardController.Publish]} />
    </Provider>,
  )
  await act(async () => {})
  const tap = () => act(async () => void fireEvent.press(screen.getByText('新笔记')))
  await tap()
  expect(open).not.toHaveBeenCalled()
  await tap()
  expect(open).toHaveBeenCalledTimes(1)
})
