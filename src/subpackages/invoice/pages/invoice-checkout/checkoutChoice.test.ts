import { ResponseCheckoutInvoiceShowStatus } from '@/common/enums/order'
import { backEndAnswers } from '@/services/testing/backEnd'

import { loadChoiceStart, withChoice } from './checkoutChoice'

jest.mock('@/services/errorReporter')

test('a paper invoice stays one when the latest invoice cannot be read', async () => {
  backEndAnswers(null)
  const paper = {
    showStatus: ResponseCheckoutInvoiceShowStatus.NoNeedForPaper,
    newInvoiceType: 'PAPER',
    mobile: '138',
  }
  const { values } = await loadChoiceStart(paper, true)
  expect(withChoice(paper, { ...values, name: '林夏' })).toMatchObject({
    ...paper,
    name: '林夏',
    titleType: 'PERSONAL',
  })
})
