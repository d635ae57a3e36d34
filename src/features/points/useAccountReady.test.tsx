import { act } from '@testing-library/react-native'

import { changeSubsite } from '@/session/mall/subsite'
import { dispatch } from '@/store/store'
import { comeBack, leave, openPage } from '@/store/testing/openPage'

import { useAccountReady } from './useAccountReady'

jest.mock('@/page-shell/useLoginNeeded', () => ({ useLoginNeeded: () => true }))
jest.mock('@/session/mall/firstSubsite', () => ({
  getSubsiteInitStatus: () => true,
  forbbidenInitWithClosestSubsite: () => {},
}))

test('an account stays open when the member has chosen another mall on a page above', async () => {
  let isReady = false
  function Account() {
    isReady = useAccountReady()
    return null
  }
  const choose = (id: number) => act(async () => dispatch(changeSubsite({ id, subsiteName: `${id}号店` })))
  await choose(1)
  await openPage('/points?subsiteId=1', Account)
  expect(isReady).toBe(true)
  await leave()
  await choose(2)
  await comeBack()
  expect(isReady).toBe(true)
})
