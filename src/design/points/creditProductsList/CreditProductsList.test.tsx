import { screen } from '@testing-library/react-native'

import { SoldoutEnum } from '@/features/goods/card/cardEnums'
import { backEndAnswers } from '@/services/testing/backEnd'
import { openPage } from '@/store/testing/openPage'

import CreditProductsList from './CreditProductsList'

test('a shop that hides what is sold out says so when nothing is left', async () => {
  backEndAnswers({ totalPage: 1, result: [{ id: 1, ruleId: 2, name: '帆布袋', points: 100, stock: 0 }] })
  await openPage('/subpackages/credit-shop/index', () => <CreditProductsList soldout={SoldoutEnum.Hide} />)
  expect(await screen.findByText('暂无可兑换的商品')).toBeVisible()
})
