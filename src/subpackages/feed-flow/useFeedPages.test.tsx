import { renderHook, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'

import { backEndAnswers } from '@/services/testing/backEnd'
import { store } from '@/store/store'

import { useFeedPages } from './useFeedPages'

jest.mock('@/platform/navigation/usePageQuery', () => ({
  usePageQuery: () => ({ source: 'virtualCategoryProduct', virtualCategoryIds: '1' }),
}))

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>

test('goods whose answer does not count its pages are shown all the same', async () => {
  const goods = { productId: 1, goodsId: 2, productCoverPic: 'rose.jpg' }
  backEndAnswers({ page: null, perPage: null, totalPage: null, result: [goods] })
  const { result } = renderHook(useFeedPages, { wrapper })
  await waitFor(() => expect(result.current.items).toHaveLength(1))
  expect(result.current.currentIndex).toBe(0)
})
