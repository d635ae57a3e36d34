import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { pendingPromise } from '@/common/pure/promises'
import type { PagedResult } from '@/services/client'
import { expectSubsite } from '@/session/mall/expectedSubsite'
import { dispatch, store } from '@/store/store'

import { useLoad } from './useLoad'
import { usePagedList } from './usePagedList'

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

/** Calls whose answers come when the test gives them. */
function openCalls<Result>() {
  const calls: {
    signal?: AbortSignal
    answer: (result: Result) => Promise<void>
    fail: () => Promise<void>
  }[] = []
  const call = (signal?: AbortSignal) => {
    const [promise, resolve, reject] = pendingPromise<Result>()
    calls.push({
      signal,
      answer: (result) => act(async () => resolve(result)),
      fail: () => act(async () => reject(new Error('refused'))),
    })
    return promise
  }
  return { calls, call }
}

function open() {
  const { calls, call } = openCalls<string>()
  const onFailure = jest.fn()
  const hook = renderHook(({ tab }: { tab: string }) => useLoad(call, [tab], onFailure), {
    wrapper,
    initialProps: { tab: 'paid' },
  })
  return { ...hook, calls, onFailure }
}

test.each([
  ['another tab', (rerender: (props: { tab: string }) => void) => rerender({ tab: 'sent' })],
  ['another member', () => void dispatch({ type: 'member/save', payload: { id: 2, userSession: 'second' } })],
  ['another mall', () => void dispatch({ type: 'subsite/save', payload: { id: 2, subsiteName: '二号店' } })],
])('%s: the data are gone at once, and the late answer for the earlier one is dropped', async (_, change) => {
  const { result, rerender, calls, onFailure } = open()
  await calls[0]!.answer('first')
  act(() => void result.current.reload())
  act(() => change(rerender))
  expect(result.current).toMatchObject({ data: undefined, loading: true })

  await calls[1]!.answer('late')
  expect(result.current.data).toBeUndefined()
  expect(calls[1]!.signal!.aborted).toBe(true)
  await calls[2]!.answer('second')
  expect(result.current).toMatchObject({ data: 'second', loading: false })
  expect(onFailure).not.toHaveBeenCalled()
})

test('a page that shows while its first load is under way does not ask twice', async () => {
  const { result, calls } = open()
  act(() => void result.current.reload())
  expect(calls).toHaveLength(1)
})

test('a page that shows at a logout asks nothing more for the member who has gone', async () => {
  dispatch({ type: 'member/save', payload: { id: 3, userSession: 'third' } })
  const { result, calls } = open()
  await calls[0]!.answer('first')
  act(() => {
    dispatch({ type: 'member/save', payload: null })
    void result.current.reload()
  })
  // The one call is that for the visitor.
  expect(calls).toHaveLength(2)
  expect(calls[1]!.signal!.aborted).toBe(false)
})

test('a failed reload keeps the data; what was overtaken, or whose page has closed, fails in silence', async () => {
  const { result, calls, onFailure, unmount } = open()
  await calls[0]!.answer('first')
  act(() => void result.current.reload())
  act(() => void result.current.reload())
  await calls[1]!.fail()
  expect(onFailure).not.toHaveBeenCalled()
  await calls[2]!.fail()
  expect(onFailure).toHaveBeenCalledTimes(1)
  expect(result.current).toMatchObject({ data: 'first', loading: false })

  act(() => void result.current.reload())
  unmount()
  await calls[3]!.fail()
  expect(onFailure).toHaveBeenCalledTimes(1)
})

test('a list asks for each page once, tries a failed one again, and drops one that comes after a refresh', async () => {
  const { calls, call } = openCalls<PagedResult<string>>()
  const pages: number[] = []
  const { result } = renderHook(
    () =>
      usePagedList(
        (page) => {
          pages.push(page)
          return call()
        },
        [],
        jest.fn(),
      ),
    { wrapper },
  )
  const pageOf = (page: number, row: string) => ({
    page,
    perPage: 1,
    totalNum: 2,
    totalPage: 2,
    result: [row],
  })
  const loadMore = () =>
    act(() => {
      void result.current.onLoadMore()
      void result.current.onLoadMore()
    })

  await calls[0]!.answer(pageOf(1, 'a'))
  loadMore()
  loadMore()
  expect(pages).toEqual([1, 2])
  await calls[1]!.fail()
  loadMore()
  expect(pages).toEqual([1, 2, 2])

  act(() => void result.current.onRefresh())
  await calls[3]!.answer(pageOf(1, 'fresh'))
  await calls[2]!.answer(pageOf(2, 'late'))
  expect(result.current.rows).toEqual(['fresh'])
  loadMore()
  await calls[4]!.answer(pageOf(2, 'b'))
  expect(result.current.rows).toEqual(['fresh', 'b'])
  loadMore()
  expect(pages).toEqual([1, 2, 2, 1, 2])
})

test('a failed first load says so until another try or another tab begins', async () => {
  const { result, calls, rerender } = open()
  await calls[0]!.fail()
  expect(result.current).toMatchObject({ failed: true, loading: false, error: new Error('refused') })
  rerender({ tab: 'sent' })
  rerender({ tab: 'paid' })
  expect(result.current).toMatchObject({ failed: false, loading: true })

  await calls[2]!.fail()
  act(() => void result.current.reload())
  expect(result.current).toMatchObject({ failed: false, loading: true })
  await calls[3]!.answer('first')
  expect(result.current).toMatchObject({ failed: false, data: 'first', error: undefined })
})

test('a load that is kept outlasts a login and a change of mall', async () => {
  const { calls, call } = openCalls<string>()
  const { result } = renderHook(() => useLoad(call, [], undefined, { keep: true }), { wrapper })
  act(() => void dispatch({ type: 'member/save', payload: { id: 9, userSession: 'ninth' } }))
  await calls[0]!.answer('form')
  act(() => void dispatch({ type: 'subsite/save', payload: { id: 9, subsiteName: '九号店' } }))
  expect(calls).toHaveLength(1)
  expect(result.current.data).toBe('form')
})

test('while the start still chooses the mall, a page waits instead of asking twice', async () => {
  act(() => void dispatch({ type: 'subsite/save', payload: null }))
  expectSubsite(true)
  const { result, calls } = open()
  expect(calls).toHaveLength(0)
  expect(result.current.loading).toBe(true)

  act(() => void dispatch({ type: 'subsite/save', payload: { id: 1, subsiteName: '一号店' } }))
  act(() => expectSubsite(false))
  await calls[0]!.answer('first')
  expect(calls).toHaveLength(1)
  expect(result.current).toMatchObject({ data: 'first', loading: false })
})
