import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'

const openFlashSales = () =>
  void navigateToNamed(OperatorType.Navigate, { target: 'marketing.flashSaleList' })

/** From three offers on, shown or not, a shelf leads to the flash sales. Bargains have no list of their own. */
export const getMorePress = (offers: unknown[]) => (offers.length >= 3 ? openFlashSales : undefined)
