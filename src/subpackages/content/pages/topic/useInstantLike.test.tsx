import { act } from '@testing-library/react-native'
import { AxiosError } from 'axios'

import { usePagedList } from '@/components/hooks/usePagedList'
import { likeNote } from '@/services/content/note'
import type { TopicNote } from '@/services/content/topic'
import { isMemberLogin } from '@/session/login/loginStatus'
import { openPage } from '@/store/testing/openPage'

import { useInstantLike } from './useInstantLike'

jest.mock('@/services/content/note')
jest.mock('@/services/errorReporter')
jest.mock('@/session/login/loginStatus')

test.each([
  { when: 'after', memberLike: true, likeCount: 8 },
  { when: 'before', memberLike: false, likeCount: 7 },
])('a like lost $when it is stored shows as the server has it', async ({ memberLike, likeCount }) => {
  jest.mocked(isMemberLogin).mockReturnValue(true)
  let stored = { id: 1, memberLike: false, likeCount: 7 } as TopicNote
  jest.mocked(likeNote).mockImplementation(async () => {
    stored = { ...stored, memberLike, likeCount }
    throw new AxiosError('Network Error')
  })
  let tap = () => {}
  let note: TopicNote | undefined
  await openPage('/topic', function Notes() {
    const { rows, changeRow } = usePagedList(async () => ({ result: [stored], totalPage: 1 }))
    const toggle = useInstantLike(changeRow, jest.fn())
    note = rows[0]
    tap = () => note && toggle(note)
    return null
  })
  await act(async () => tap())
  expect(note).toMatchObject({ memberLike, likeCount })
})
