import { render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { Provider } from 'react-redux'

import { store } from '@/store/store'

import { ActivityPrice } from './ActivityPrice'

test.each([
  [{ allTicketsFree: true, cheapestSalesPrice: 5 }, '免费报名'],
  [{ cheapestPointPrice: 100, cheapestSalesPrice: null }, '100积分'],
  [{ cheapestPointPrice: 100, cheapestSalesPrice: 9.9 }, '100积分+9.9元'],
  [{ cheapestSalesPrice: 9.9, hasMultipleNonFreeTickets: true }, '9.9元起'],
  [{ cheapestPointPrice: 0, cheapestSalesPrice: null }, '0元'],
  [{}, '0元'],
  [{ cheapestPointPrice: null, cheapestSalesPrice: null }, ''],
])('%j reads %p', (prices, text) => {
  render(
    <Provider store={store}>
      <View testID="label">
        <ActivityPrice ticketPurchaseInfo={{ id: 1, ...prices }} joinText="报名" />
      </View>
    </Provider>,
  )
  expect(screen.getByTestId('label')).toHaveTextContent(text)
})
