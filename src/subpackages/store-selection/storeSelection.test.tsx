import { act, fireEvent, screen } from '@testing-library/react-native'

import { pendingPromise } from '@/common/pure/promises'
import { getCitySubSites, getSubsites } from '@/services/mall/subsite'
import { type Subsite, SUBSITE_SAVE } from '@/store/slices/subsite'
import { dispatch, getState } from '@/store/store'
import { comeBack, openPage } from '@/store/testing/openPage'

import StoreSelection from '.'

jest.mock('@/services/mall/subsite')
jest.mock('@/session/tracking/tracker')

const own: Subsite = { id: 1, subsiteName: '一号店' }
const malls = [own, { id: 2, subsiteName: '二号店' }]

test('whoever goes back before the malls are known stays in theirs', async () => {
  const [known, arrive] = pendingPromise<never>()
  jest.mocked(getSubsites).mockReturnValue(known)
  jest.mocked(getCitySubSites).mockResolvedValue({ data: [{ id: 5, subsites: malls }] } as never)
  dispatch({ type: SUBSITE_SAVE, payload: own })
  await openPage('/subpackages/store-selection/index?subSiteId=1', StoreSelection)
  await act(async () => void fireEvent.press(screen.getByText('二号店')))
  await comeBack()
  await act(async () => arrive({ data: malls } as never))
  expect(getState().subsite.entity).toEqual(own)
})
