import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { navigateToNamed } from '@/links/navigateToNamed'
import { store } from '@/store/store'

import Search from './Search'

jest.mock('@/links/navigateToNamed')
jest.mock('@/platform/navigation/PageHost', () => ({
  usePageInstance: () => ({ path: '/pages/home/index' }),
  usePageEvents: jest.fn(),
}))

const now = Date.now()
const closed = [
  { title: '刚结束', timer: [0, now] as [number, number] },
  { title: '正要开始', timer: [now, now + 1000] as [number, number] },
]
const open = { title: '正当时', timer: [now - 1, now + 1] as [number, number] }

beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(now))

test.each([
  { tends: [...closed, open], shown: '正当时', sent: [open] },
  { tends: closed, shown: '搜索商品/专柜', sent: [] },
  { tends: undefined, shown: '搜索商品/专柜', sent: [] },
])('of the hot words, only those whose time it is show and go along: $shown', ({ tends, shown, sent }) => {
  render(
    <Provider store={store}>
      <Search tends={tends} />
    </Provider>,
  )
  expect(screen.getByText(shown)).toBeTruthy()
  for (const { title } of closed) expect(screen.queryByText(title)).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: '搜索' }))
  expect(navigateToNamed).toHaveBeenLastCalledWith('navigate', {
    target: 'search',
    hotSearches: JSON.stringify(sent),
    index: 0,
    placeholder: '搜索商品/专柜',
  })
})
