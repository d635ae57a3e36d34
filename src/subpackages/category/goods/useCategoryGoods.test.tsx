import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { trackGoodsShow } from '@/features/goods/search/trackGoodsShow'
import { getCRPFrontProducts } from '@/services/goods/search'
import { store } from '@/store/store'

import { useCategoryGoods } from './useCategoryGoods'

jest.mock('@/services/goods/search')
jest.mock('@/features/goods/search/trackGoodsShow')

test('each page that gets into the list is tracked once, also an empty one', async () => {
  const answers: ((names: string[]) => void)[] = []
  jest.mocked(getCRPFrontProducts).mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push((names) =>
          resolve({ data: { result: names.map((name) => ({ name })), totalPage: 2 } } as never),
        )
      }),
  )
  const answer = (request: number, ...names: string[]) => act(async () => answers[request]?.(names))
  const { result, rerender } = renderHook(
    (navigationCategoryId: number) => useCategoryGoods({ navigationCategoryId }),
    {
      initialProps: 1,
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    },
  )

  rerender(2)
  await answer(0, 'of the category that was left')
  await answer(1, '拿铁', '摩卡')
  act(() =>
    result.current.changeRow(
      () => true,
      (row) => ({ ...row }),
    ),
  )
  act(() => void result.current.onLoadMore())
  await answer(2, '美式')
  rerender(3)
  await answer(3)

  const told = jest.mocked(trackGoodsShow).mock.calls.map(([goods]) => goods.map(({ name }) => name))
  expect(told).toEqual([['拿铁', '摩卡'], ['美式'], []])
})
