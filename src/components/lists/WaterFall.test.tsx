import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { WaterFall } from './WaterFall'

const fall = (names: string[]) => (
  <Provider store={store}>
    <WaterFall>
      {names.map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </WaterFall>
  </Provider>
)

function layOut(heights: Record<string, number>) {
  for (const [name, height] of Object.entries(heights))
    fireEvent(screen.getByText(name, { includeHiddenElements: true }), 'layout', {
      nativeEvent: { layout: { height } },
    })
  act(() => jest.advanceTimersByTime(200))
}

/** What stands in each column. */
const columns = () =>
  screen
    .getByText('一')
    .parent!.parent!.parent!.parent!.children.slice(0, 2)
    .map((column) =>
      within(column as never)
        .getAllByText(/./)
        .map((text) => text.props.children),
    )

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('each child goes to the lower column, and stays there when others follow', () => {
  const { rerender } = render(fall(['一', '二', '三', '四']))
  expect(screen.queryByText('一')).toBeNull()
  layOut({ 一: 100, 二: 50, 三: 50, 四: 80 })
  expect(columns()).toEqual([
    ['一', '四'],
    ['二', '三'],
  ])
  rerender(fall(['一', '二', '三', '四', '五']))
  layOut({ 五: 10 })
  expect(columns()).toEqual([
    ['一', '四'],
    ['二', '三', '五'],
  ])
})

test('nothing around a child that is being measured limits its height', () => {
  render(fall(['一']))
  for (let box = screen.getByText('一', { includeHiddenElements: true }).parent; box; box = box.parent)
    expect(StyleSheet.flatten(box.props.style)?.height).toBeUndefined()
})
