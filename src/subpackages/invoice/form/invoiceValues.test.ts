import { InvoiceContentType, InvoiceTitleType, InvoiceType } from '@/common/enums/invoice'

import { buyerValuesOf, findFault, type InvoiceValues, tidyBuyer } from './invoiceValues'

const typed = (values: Partial<InvoiceValues>): InvoiceValues => ({
  ...buyerValuesOf({ name: '林夏' }),
  invoiceType: InvoiceType.Normal,
  content: InvoiceContentType.ProductDetail,
  ...values,
})
const company = { titleType: InvoiceTitleType.Company, taxNo: ' 9133 ' }

test.each([
  [{ name: '' }, true, '请填写正确抬头'],
  [{ ...company, email: '  ' }, true, '请填写收票人邮箱'],
  [{ email: 'abc' }, false, '请填写正确邮箱'],
  [{ ...company, email: 'abc' }, true, undefined],
  [{ ...company, taxNo: '  ' }, false, '请填写纳税人识别码'],
  [{}, false, undefined],
])('%j, e-mail required: %s', (values, isEmailRequired, fault) => {
  expect(findFault(typed(values), isEmailRequired)).toBe(fault)
})

test('only a company sends its details, trimmed', () => {
  expect(tidyBuyer(typed({ ...company, name: ' 青禾' }))).toMatchObject({ name: ' 青禾', taxNo: '9133' })
  expect(tidyBuyer(typed({ taxNo: '9133', bank: '杭州银行' }))).toMatchObject({ taxNo: '', bank: '' })
})
