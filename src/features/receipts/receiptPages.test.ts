import { commentUrlOf } from './receiptPages'

const receipt = { id: 7, orderNo: '1', posReceiptNo: 'X#7', subsiteVo: { name: 'H&M' } }

test.each([
  [
    { commentPage: 'NONE' },
    'offline-order-comment/pages/publish/index?id=7&orderNo=1&posReceiptNo=X%237&subsiteName=H%26M',
  ],
  [{ commentPage: null, commentFlag: true }, 'offline-order-comment/pages/detail/index?id=7'],
  [
    { commentPage: 'P1', commentFlag: true },
    'product-comment/pages/evaluate/index?id=7&commentPage=P1&subsiteName=H%26M',
  ],
])('the comment of a receipt with %j is at %s', (fields, address) => {
  expect(commentUrlOf({ ...receipt, ...fields })).toBe(`/subpackages/${address}`)
})
