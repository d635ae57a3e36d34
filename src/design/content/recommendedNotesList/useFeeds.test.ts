import { act, renderHook } from '@testing-library/react-native'

import { useFeeds } from './useFeeds'

jest.mock('@/services/errorReporter')

function setUp() {
  const { result, rerender } = renderHook((owner: string) => useFeeds<number>(owner, (row) => row), {
    initialProps: 'visitor',
  })
  const asked: number[] = []
  const load = (which: 'first' | 'next', answer: Promise<unknown> = Promise.resolve()) =>
    act(async () => {
      void result.current.load('list', which, async (page) => {
        asked.push(page)
        await answer
        return { data: { result: [page], totalPage: 9 } }
      })
    })
  return { asked, load, rerender, rows: () => result.current.feeds.list?.rows }
}

const failure = () => {
  const failed = Promise.reject(new Error('offline'))
  failed.catch(() => {})
  return failed
}

test('a failed page is asked for again, and a failed refresh repeats none', async () => {
  const { asked, load, rows } = setUp()
  await load('next')
  await load('next', failure())
  await load('next')
  await load('first', failure())
  await load('next')
  expect(asked).toEqual([1, 2, 2, 1, 3])
  expect(rows()).toEqual([1, 2, 3])
})

test('a login starts the list anew, and what was under way for the visitor is dropped', async () => {
  const { load, rerender, rows } = setUp()
  let answer = () => {}
  await load('next')
  await load('next', new Promise<void>((resolve) => (answer = resolve)))
  rerender('member')
  await load('next')
  await act(async () => answer())
  expect(rows()).toEqual([1])
})
