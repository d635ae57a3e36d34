import { act } from '@testing-library/react-native'

import { getBlacklists } from '@/services/content/contentUser'
import { saveMember } from '@/session/member/member'
import { dispatch } from '@/store/store'
import { openPage } from '@/store/testing/openPage'

import { useBlock } from './useBlock'

jest.mock('@/services/content/contentUser')
jest.mock('@/services/errorReporter')
jest.mock('@/session/tracking/analytics')
jest.mock('@/session/tracking/tracker')

test('who has been blocked can be unblocked, although the answer was lost', async () => {
  const answerOnce = (id?: number) => ({ data: id ? { id } : null }) as never
  jest
    .mocked(getBlacklists)
    .mockResolvedValueOnce(answerOnce())
    .mockRejectedValueOnce(new Error('lost'))
    .mockResolvedValueOnce(answerOnce(3))
  dispatch(saveMember({ id: 7, userSession: 'first' }))
  let block!: ReturnType<typeof useBlock>
  await openPage('/home', function Home() {
    block = useBlock({ memberId: '5', isOwnPage: false } as never, () => {})
    return null
  })
  await act(() => block.onBlacklist())
  expect(block.isBlacklists).toBe(false)
  await act(async () => block.askAgain())
  expect(block.isBlacklists).toBe(true)
})
