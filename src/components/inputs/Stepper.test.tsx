import { fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentProps, useState } from 'react'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { Stepper } from './Stepper'

type Props = ComponentProps<typeof Stepper>

const type = (text: string) => () => {
  const field = screen.getByLabelText('数量')
  fireEvent(field, 'focus')
  fireEvent.changeText(field, text)
  fireEvent(field, 'blur')
}
const press = (label: string) => () => fireEvent.press(screen.getByLabelText(label))

test.each<[string, Props, () => void, number[], number[]]>([
  ['plus adds one step', { count: 3, stepper: 2 }, press('增加'), [5], []],
  ['minus stops at the least', { count: 7, stepper: 5, min: 5 }, press('减少'), [5], [2]],
  ['minus never goes below nothing', { count: 1, stepper: 2, min: 0 }, press('减少'), [0], [-1]],
  ['nothing can become one', { count: 0, min: 0 }, press('增加'), [1], []],
  ['a typed number ends at the most', { count: 3 }, type('500'), [200], [500]],
  ['a negative number keeps the count', { count: 3 }, type('-7'), [], []],
  ['a fraction is cut off', { count: 3 }, type('1.5'), [1], []],
  ['an empty field keeps the count', { count: 3 }, type(''), [], []],
  ['the owner tells the member itself', { count: 3, max: 3, validate: () => false }, type('4'), [], []],
  ['at the most, plus is out of use', { count: 9, max: 9 }, press('增加'), [], []],
  ['a disabled stepper does nothing', { count: 3, disabled: true }, press('增加'), [], []],
])('%s', (_, props, act, changes, errors) => {
  const onChange = jest.fn()
  const onValidateError = jest.fn()
  render(
    <Provider store={store}>
      <Stepper {...props} onChange={onChange} onValidateError={onValidateError} />
    </Provider>,
  )
  act()
  expect(onChange.mock.calls.flat()).toEqual(changes)
  expect(onValidateError.mock.calls.flat()).toEqual(errors)
})

function Owner() {
  const [count, setCount] = useState(3)
  return <Stepper count={count} onChange={setCount} />
}

test('what the owner holds stays visible above the most, and one press leads to the most', () => {
  const onChange = jest.fn()
  render(
    <Provider store={store}>
      <Stepper count={3} max={1} onChange={onChange} />
    </Provider>,
  )
  expect(screen.getByLabelText('数量')).toHaveDisplayValue('3')
  press('减少')()
  expect(onChange).toHaveBeenCalledWith(1)
})

test('presses count while the field has the focus, and stay when it is left', () => {
  render(
    <Provider store={store}>
      <Owner />
    </Provider>,
  )
  const field = screen.getByLabelText('数量')
  fireEvent(field, 'focus')
  press('增加')()
  press('增加')()
  expect(field).toHaveDisplayValue('5')
  fireEvent(field, 'blur')
  expect(field).toHaveDisplayValue('5')
})
