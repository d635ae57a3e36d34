import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { AfterSaleGoodsType } from '@/common/enums/afterSale'
import { saveAfterOrderItem } from '@/session/after-sale/afterSale'
import { dispatch, store } from '@/store/store'

import { AplicationFormGoodsList } from './AplicationFormGoodsList'

test('the form names its own goods, also after a set was applied for on a page above', async () => {
  const goods = { orderItemId: 1, productName: '手冲咖啡礼盒', quantity: 3 }
  dispatch(saveAfterOrderItem(goods as never))
  render(
    <Provider store={store}>
      <AplicationFormGoodsList
        goodsList={[goods as never]}
        quantityList={[3]}
        wholeAftersale={false}
        onChange={jest.fn()}
      />
    </Provider>,
  )
  const set = { productName: '早餐组', afterSaleType: AfterSaleGoodsType.Whole, combineItems: [{}] }
  await act(async () => dispatch(saveAfterOrderItem(set as never)))
  expect(screen.getByText('手冲咖啡礼盒')).toBeOnTheScreen()
})
