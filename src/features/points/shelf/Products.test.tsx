/*
 * Checks the points shelf from its props to the text on screen: which offers appear and in what
 * order, how prices and sold-out notes read, and what the filter header shows and reports. The
 * rules that need no screen are called directly. Whatever is rendered sits under the real store,
 * which `wrapper` provides.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Dimensions } from 'react-native'
import { Provider } from 'react-redux'

import { SoldoutEnum } from '@/features/goods/card/cardEnums'
import { type CreditProductItem, OrderEnum } from '@/services/points/creditShop'
import { store } from '@/store/store'

import { ProductListLayoutEnum as Layout } from './creditEnums'
import { describeShowcasePrice, getSellOutText } from './creditRules'
import { FormatedPoint } from './FormatedPoint'
import { Products, type ProductsProps } from './Products'

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
/**
 * The digit at the end of the name lets a test read the order of the cards off their texts.
 */
const offer = (id: number, more?: Partial<CreditProductItem>) => ({
  id,
  ruleId: id,
  name: `礼品${id}`,
  points: 100,
  ...more,
})
/**
 * Offer 1 is sold out, 2 has stock, and 3 and 4 say nothing about theirs, which does not count as
 * sold out.
 */
const goods = [offer(1, { stock: 0 }), offer(2, { stock: 3 }), offer(3), offer(4)]

/**
 * The props of a test come last, so they can replace each default, even with null.
 */
const draw = (props: Partial<ProductsProps>) =>
  render(
    <Products
      goods={goods}
      soldout={SoldoutEnum.Show}
      controller={['name']}
      askAgain={jest.fn()}
      {...props}
    />,
    { wrapper },
  )

// "1324" means two stacks, with the odd offers in the first and the even ones in the second. With
// `soldout` null the filter lets nothing through.
test.each<[Partial<ProductsProps>, string]>([
  [{ soldout: SoldoutEnum.Hide }, '234'],
  [{ soldout: null }, ''],
  [{ cardLayout: Layout.LineOfTwo }, '1234'],
  [{ cardLayout: Layout.LineOfTwo, pageType: 'creditEshopPage' }, '1324'],
  [{ cardLayout: Layout.Card, pagesType: 'default' }, '1324'],
])('a shelf with %j shows the offers %p', (props, order) => {
  draw(props)
  expect(
    screen
      .queryAllByText(/礼品/)
      .map(({ props: { children } }) => children.at(-1))
      .join(''),
  ).toBe(order)
})

// The shelf that was open during the change must match one that is drawn afresh in the new window.
test('an open shelf follows its window', () => {
  const shelf = { cardLayout: Layout.LineOfTwo, style: { paddingLeft: 100, paddingRight: 100 } }
  const { toJSON } = draw(shelf)
  const window = { width: 430, height: 900, scale: 2, fontScale: 1 }
  act(() => Dimensions.set({ window, screen: window }))
  expect(JSON.stringify(toJSON())).toBe(JSON.stringify(draw(shelf).toJSON()))
})

// 9.999 reads 9.99 because the fraction is cut and not rounded. A whole amount loses its zeros in
// the normal mode only.
test.each([
  [9.9, 'normal', '100积分+¥9.90'],
  [9.999, 'normal', '100积分+¥9.99'],
  [12, 'normal', '100积分+¥12'],
  [12, 'deleted', '100积分+¥12.00'],
  ['0', 'normal', '100积分'],
  [null, 'normal', '100积分'],
] as const)('a cash part of %p (%s) reads %s on a card', (value, mode, text) => {
  render(<FormatedPoint points={100} value={value} mode={mode} />, { wrapper })
  expect(screen.getByText(text)).toBeTruthy()
})

// The filler "00" comes in only without a fraction: 12 gives 12.00, but 9.9 stays 9.9.
test.each([
  [9.9, '100积分+9.9元'],
  [12, '100积分+12.00元'],
  ['8.888', '100积分+8.88元'],
  [null, '100积分'],
])('a cash part of %p reads %s in the showcase', (cash, text) => {
  expect(describeShowcasePrice(100, cash)).toBe(text)
})

// An empty total stock outranks an empty stock of the day, and null counts as unknown, not as
// none.
test.each([
  [0, 0, '售罄'],
  [5, 0, '今日售罄'],
  [5, 1, undefined],
  [null, null, undefined],
])('%p left in all and %p today: %p', (remainTotalStock, stock, text) => {
  expect(getSellOutText(offer(1, { remainTotalStock, stock }))).toBe(text)
})

describe('the filter header', () => {
  const header = {
    pageType: 'creditEshopPage',
    creditHeader: {
      isShow: true,
      isPointsScreening: true,
      isShowUnit: true,
      pointsScreening: [{ min: 0, max: 500 }, { min: 500 }],
    },
    creditProductTags: [
      { tagId: 1, tagName: '好券', remark: '限本店' },
      { tagId: 2, tagName: '停车' },
    ],
  }

  // The showcase returns before the header is drawn, even though `pageType` is set.
  test.each([{ pageType: undefined }, { cardLayout: Layout.Showcase }])('is left out with %j', (props) => {
    draw({ ...header, ...props })
    expect(screen.queryByText('默认')).toBeNull()
  })

  test.each([
    [OrderEnum.None, OrderEnum.Ascend],
    [OrderEnum.Ascend, OrderEnum.Descend],
    [OrderEnum.Descend, OrderEnum.Ascend],
  ])('turns the order %p into %p', (filterOrder, next) => {
    const onChangeFilterOrder = jest.fn()
    draw({ ...header, filterOrder, onChangeFilterOrder })
    fireEvent.press(screen.getByText('积分'))
    expect(onChangeFilterOrder).toHaveBeenCalledWith(next)
  })

  // One mock takes both reports, so their order is checked too. Neither given range is open on
  // both sides, so the strip adds "全部" itself.
  test('shows the choices that it is given, and reports tags and ranges', () => {
    const report = jest.fn()
    draw({ ...header, tagId: 1, pointParam: { min: 500 }, onChangeTagId: report, onChangePointId: report })
    expect(screen.getByText('限本店')).toBeTruthy()
    expect(screen.getByRole('tab', { name: '500积分以上' })).toBeSelected()
    for (const text of ['停车', '0-500积分', '全部']) fireEvent.press(screen.getByText(text))
    expect(report.mock.calls).toEqual([
      [2, '停车'],
      [0, 500],
      [undefined, undefined],
    ])
  })
})
