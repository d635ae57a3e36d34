import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'

import { pendingPromise } from '@/common/pure/promises'
import { store } from '@/store/store'

import type { PageAnswer, PagingRules } from '../hooks/loadedPages'
import { type LoadPage, type PagedRows, usePagedList } from '../hooks/usePagedList'
import { PagedList } from './PagedList'

const letters = [...'abcdefg']
const pageOf = (all: string[], page: number) => all.slice((page - 1) * 3, page * 3)

async function open(loadPage: LoadPage<string>, rules?: PagingRules<string>) {
  const onFailure = jest.fn()
  const shown = {} as { list: PagedRows<string> }
  function Letters() {
    shown.list = usePagedList(loadPage, [], onFailure, rules)
    return (
      <PagedList
        list={shown.list}
        renderRow={(row) => <Text testID="row">{row}</Text>}
        empty={<Text>空</Text>}
      />
    )
  }
  render(
    <Provider store={store}>
      <Letters />
    </Provider>,
  )
  await act(async () => {})
  return { shown, onFailure }
}

const rows = () =>
  screen
    .queryAllByTestId('row')
    .map((row) => row.props.children)
    .join('')
const tap = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)))

async function goToEnd() {
  for (let taps = 0; taps < 10 && screen.queryByText('查看更多'); taps++) await tap('查看更多')
}

test('a list whose second page fails once ends with every row exactly once', async () => {
  const asked: number[] = []
  const { onFailure } = await open(async (page) => {
    if (asked.push(page) === 2) throw new Error('offline')
    return { result: pageOf(letters, page), totalPage: 3 }
  })
  await goToEnd()
  expect(rows()).toBe('abcdefg')
  expect(asked).toEqual([1, 2, 2, 3])
  expect(onFailure).toHaveBeenCalledTimes(1)
  expect(screen.getByText('没有更多')).toBeTruthy()
})

test.each<[string, (rows: string[], page: number) => PageAnswer<string>, PagingRules<string>, string]>([
  ['at a short page', (result) => result, { perPage: 3 }, 'abcdefg'],
  [
    'at a short page, whatever the count says',
    (result) => ({ result, totalPage: 1 }),
    { perPage: 3 },
    'abcdefg',
  ],
  ['where it says so', (result, page) => ({ result, hasMore: page < 2, totalPage: 3 }), {}, 'abcdef'],
  ['where nothing says that it goes on', (result) => ({ result, totalPage: null }), {}, 'abc'],
])('a list ends %s', async (_, answer, rules, expected) => {
  await open(async (page) => answer(pageOf(letters, page), page), rules)
  await goToEnd()
  expect(rows()).toBe(expected)
  expect(screen.queryByText('查看更多')).toBeNull()
})

test('a failed first page offers another try, and is not called empty', async () => {
  await open(jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ result: null }))
  expect(screen.queryByText('空')).toBeNull()
  await tap('重新加载')
  expect(screen.getByText('空')).toBeTruthy()
  expect(screen.queryByText('加载失败')).toBeNull()
})

test('what happens to a row while the next page is under way is kept', async () => {
  const [second, answer] = pendingPromise<PageAnswer<string>>()
  const { shown } = await open(async (page) => (page === 1 ? { result: ['a', 'b'], totalPage: 2 } : second))
  await tap('查看更多')
  expect(screen.getByText('加载中')).toBeTruthy()
  await act(async () => {
    shown.list.changeRow(
      (row) => row === 'a',
      (row) => row.toUpperCase(),
    )
    shown.list.removeRow((row) => row === 'b')
    answer({ result: ['c'], totalPage: 2 })
  })
  expect(rows()).toBe('Ac')
})

test.each([
  ['b', 'acdefg'],
  ['abc', 'defg'],
])(
  'the rows that slide up on the server after "%s" is deleted are not skipped',
  async (deleted, expected) => {
    let kept = letters
    const { shown } = await open(
      async (page) => ({ result: pageOf(kept, page), totalPage: Math.ceil(kept.length / 3) }),
      { keyOf: (row) => row },
    )
    kept = letters.filter((row) => !deleted.includes(row))
    await act(async () => shown.list.removeRow((row) => deleted.includes(row)))
    expect(screen.queryByText('空')).toBeNull()
    await goToEnd()
    expect(rows()).toBe(expected)
  },
)

test('a list whose end was reached while it was loaded anew goes on by itself', async () => {
  const [refreshed, answer] = pendingPromise<PageAnswer<string>>()
  const loadPage = jest.fn(async (page: number) => ({ result: pageOf(letters, page), totalPage: 3 }))
  const { shown } = await open(loadPage as LoadPage<string>)
  loadPage.mockReturnValueOnce(refreshed as never)
  await act(async () => {
    void shown.list.onRefresh()
  })
  await act(() => shown.list.onLoadMore())
  expect(rows()).toBe('abc')
  await act(async () => answer({ result: ['A', 'b', 'c'], totalPage: 3 }))
  expect(rows()).toBe('Abcdef')
})

test.each([
  ['as many pages as it showed', 'ABCDEFG', 'ABCDEF'],
  ['what is left by now', 'AB', 'AB'],
  ['its old rows where a further page fails', 'ABC', 'abcdef'],
])('a list that is read again at a return shows %s', async (_, now, expected) => {
  let all = letters
  const { shown } = await open(async (page) => {
    const result = pageOf(all, page)
    if (!result.length) throw new Error('offline')
    return { result, hasMore: result.length === 3 }
  })
  await tap('查看更多')
  all = [...now]
  await act(() => shown.list.readAgain())
  expect(rows()).toBe(expected)
})

test('a row that is missing goes alone, and nobody else has to reckon with it', async () => {
  const { shown } = await open(async () => ['a', null as never, 'b', 'c'])
  act(() => shown.list.removeRow((row) => row.toUpperCase() === 'B'))
  expect(rows()).toBe('ac')
})

test('rows that lack their key are not taken for one and the same', async () => {
  await open(async () => ['a', 'b', 'c'], { keyOf: () => null as never })
  expect(rows()).toBe('abc')
})
