import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'

import { captureException } from '@/services/errorReporter'

import { drawRows } from './drawRows'
import { LongList } from './LongList'

jest.mock('@/services/errorReporter')

interface Goods {
  price: number | null
}

const Price = ({ price }: Goods) => <Text>{price!.toFixed(2)}</Text>
const shown = () => screen.getAllByText(/./).map(({ props }) => props.children)

test.each([
  [
    'a long list',
    (goods: Goods[]) => (
      <LongList
        rows={goods}
        keyOf={({ price }) => price!.toString()}
        renderRow={(one) => <Price {...one} />}
      />
    ),
  ],
  ['a shelf', (goods: Goods[]) => <>{drawRows(goods, Price)}</>],
])('in %s, a row that cannot be drawn goes alone, and the next record in its place shows', (_, draw) => {
  jest.spyOn(console, 'error').mockImplementation()
  render(draw([{ price: 1 }, { price: null }, { price: 3 }]))
  expect(shown()).toEqual(['1.00', '3.00'])
  expect(captureException).toHaveBeenCalledWith({ leftOut: 'a row', error: expect.any(TypeError) })

  screen.rerender(draw([{ price: 1 }, { price: 2 }, { price: 3 }]))
  expect(shown()).toEqual(['1.00', '2.00', '3.00'])
})
