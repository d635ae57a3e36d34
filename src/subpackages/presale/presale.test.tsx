import { act, fireEvent, screen } from '@testing-library/react-native'

import { getCurrentPages } from '@/platform/navigation/router'
import { getPresaleActivities } from '@/services/promotions/presale'
import { saveMember } from '@/session/member/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'
import { leave, openPage } from '@/store/testing/openPage'

import Presale from '.'

jest.mock('@/platform/overlays/loading')
jest.mock('@/services/errorReporter')
jest.mock('@/services/promotions/presale')
jest.mock('@/session/tracking/tracker')
jest.useFakeTimers()

test.each([
  ['leads back', false, 'pages/home/index'],
  ['leaves alone what a notification has opened below it', true, 'other/index'],
])('the notice that a mall has no presales %s', async (_, isCovered, route) => {
  jest.mocked(getPresaleActivities).mockResolvedValue({ data: {} } as never)
  dispatch({ type: SUBSITE_SAVE, payload: { id: 1, subsiteName: '一号店' } })
  dispatch(saveMember({ id: 7, userSession: 'first' }))
  await openPage('/subpackages/presale/index', Presale)
  if (isCovered) await leave()
  await act(async () => fireEvent.press(screen.getByText('知道了')))
  expect(getCurrentPages().at(-1)?.route).toBe(route)
})
