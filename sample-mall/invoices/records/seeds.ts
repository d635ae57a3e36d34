import '../../orders/records/seeds'
import '../../orders/records/caseSeeds'
import '../../receipts/records/seeds'
import { ago, days, hours } from '../../clock'
import { productIds } from '../../goods/records/productIds'
import { orderOf, ordersOf } from '../../orders/records/orders'
import { line, seedOrder } from '../../orders/records/seedOrder'
import { seedCarparkOrder } from '../../parking/records/carparkOrders'
import { tillReceiptById } from '../../receipts/records/tillReceipts'
import {
  type Buyer,
  changeInvoice,
  type Invoice,
  invoiceOrder,
  invoiceParking,
  invoiceReceipt,
  type InvoiceTerms,
} from './invoices'
import { addTitle } from './titles'

const linXia = 1
const guBei = 2

const person: Buyer = { type: 'PERSONAL', name: '林夏', email: 'linxia@mail.example' }
export const studio: Buyer = {
  type: 'COMPANY',
  name: '杭州青禾设计有限公司',
  taxNo: '91330106MA2B0QH18X',
  address: '杭州市西湖区文三路 90 号 8 楼',
  phone: '0571-88001234',
  bank: '杭州银行文三支行',
  bankAccount: '3301040160001234567',
}
const longCompany: Buyer = {
  type: 'COMPANY',
  name: '浙江澜枫国际文化创意产业发展（集团）股份有限公司杭州滨江高新技术产业开发区第二分公司工会委员会',
  taxNo: '81330108MC1234567K',
}
for (const buyer of [studio, longCompany, person, { type: 'PERSONAL', name: '个人' } as const])
  addTitle(linXia, buyer)

const terms = (id: number, daysAgo: number, more: Partial<InvoiceTerms> = {}): InvoiceTerms => ({
  id,
  invoiceType: 'NORMAL',
  content: id % 2 ? 'PRODUCT_DETAIL' : 'PRODUCT_CATEGORY',
  buyer: id % 2 ? studio : person,
  appliedAt: ago(days(daysAgo) + hours(id % 7)),
  takes: hours(3),
  ...more,
})
const slow = { takes: days(30) }
const failed = {
  buyer: studio,
  failure: '购方纳税人识别号与单位名称不一致，税务系统校验未通过，请核对后重新提交',
  takes: 30_000,
}

/** Every state of an invoice, with ids from `first` on; a change has the id of its original and 100. */
function seedStates(first: number, file: (terms: InvoiceTerms) => Invoice) {
  file(terms(first, 12, { sheets: 3 }))
  file(terms(first + 1, 1, slow))
  file(terms(first + 2, 14, failed))
  for (const [index, change] of [{}, slow, failed].entries())
    changeInvoice(file(terms(first + 3 + index, 40 + index)), terms(first + 103 + index, 16 + index, change))
}

const { pourOver, croissant, tulips, candle, dress, teddy } = productIds
const baskets = [
  [line(dress)],
  [line(pourOver, 2), line(croissant, 3), line(tulips), line(candle), line(teddy)],
  [line(candle), line(teddy)],
]

/** Its order is received and reviewed, and has the invoice's id less 3300. */
function invoiceOldOrder(given: InvoiceTerms) {
  const id = given.id! - 3300
  const order = seedOrder(linXia, 'received', {
    id,
    lines: baskets[id % 3]!,
    placedAt: given.appliedAt! - days(20),
  })
  for (const orderLine of order.lines) orderLine.isReviewed = true
  return invoiceOrder(order, given)
}

seedStates(9001, invoiceOldOrder)
invoiceOldOrder(terms(9007, 60, { isRedFlushed: true }))
invoiceOldOrder(
  terms(9008, 400, {
    invoiceType: undefined,
    content: undefined,
    buyer: { type: 'PERSONAL', name: '个人' },
    sheets: 0,
  }),
)
invoiceOldOrder(terms(9009, 800, { invoiceType: 'SPECIAL', buyer: longCompany }))

const onItsWay = orderOf(linXia, 5002)
invoiceOrder(onItsWay, terms(9010, 1, { awaits: onItsWay, takes: 30_000 }))
for (const order of ordersOf(linXia).filter(({ invoiceTitle, invoiceId }) => invoiceTitle && !invoiceId))
  invoiceOrder(order, {
    invoiceType: 'NORMAL',
    content: 'PRODUCT_DETAIL',
    buyer: person,
    appliedAt: order.placedAt,
    awaits: order,
  })

let parkingId = 5850
seedStates(9021, (given) =>
  invoiceParking(
    [0, 1].map(() => seedCarparkOrder(parkingId++, parkingId - 5760)),
    given,
  ),
)

const receiptStates = [{}, slow, failed, { buyer: longCompany }, { sheets: 2 }]
for (const [index, id] of [3, 11, 12, 8, 13, 14, 15, 16, 17, 18, 19, 20].entries()) {
  const receipt = tillReceiptById(id)
  invoiceReceipt(
    linXia,
    receipt,
    terms(9041 + index, 0, { ...receiptStates[index], appliedAt: receipt.at + hours(1) }),
  )
}

// All of his together stay within what one invoice may come to.
for (let id = 5871; id <= 5883; id++)
  seedCarparkOrder(id, id - 5870, { memberId: guBei, carNumber: '浙B52013' })

/** Parking orders that got their invoice at the service desk, of which the list does not know yet. */
export const invoicedAtDesk = [5872]
