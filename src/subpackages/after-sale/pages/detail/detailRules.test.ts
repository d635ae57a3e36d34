import {
  AfterSaleType,
  CancelType,
  MoneyType,
  RefundItemStatus,
  SendBackModeNumberEnum,
  ServiceApplyProcessNodes as Nodes,
} from '@/common/enums/afterSale'
import type { ServiceApply } from '@/services/after-sale/afterSaleRecords'

import { getSortedRefundItems, maskPhone, progressOf, sendBackVariantOf } from './detailRules'

const record = (node: Nodes, apply: Partial<ServiceApply> = {}, status = RefundItemStatus.Undisposed) => ({
  serviceApplyVo: {
    id: 1,
    applyType: AfterSaleType.SalesReturn,
    serviceApplyExpress: { sendBackMode: SendBackModeNumberEnum.Client },
    ...apply,
  },
  serviceApplyProcessVo: { node },
  refundItemVo: [{ moneyType: MoneyType.Amount, status }],
  afterSalesConfigVo: {},
})
const waits = { showInputExpressinfo: true }

test.each([
  [record(Nodes.CommitNode, waits), '审核中 1/4', undefined],
  [record(Nodes.PassNode, waits), '同意售后 2/4', 'form'],
  [{ ...record(Nodes.PassNode, waits), afterSalesConfigVo: null }, '同意售后 2/4', 'summary'],
  [record(Nodes.PassNode, {}, RefundItemStatus.InReview), '同意退款 3/4', 'summary'],
  [record(Nodes.PassNode, { applyType: AfterSaleType.Refund }), '同意退款 2/3', undefined],
  [record(Nodes.FinishNode, { serviceApplyExpress: null }), '退款成功 4/4', undefined],
  [record(Nodes.CancelNode, { cancelType: CancelType.NoPass }), '售后取消 2/2', undefined],
])('the banner and the waybill block of case %#', (given, banner, block) => {
  const { status, current, stages } = progressOf(given)!
  expect([`${status} ${current + 1}/${stages.length}`, sendBackVariantOf(given)]).toEqual([banner, block])
})

test.each([
  [{}, '审核中'],
  [{ passTime: '05-01' }, '同意售后'],
  [{ passTime: '05-01', finishTime: '05-02' }, '退款成功'],
])('a step that the app does not know, with the times %j: %s', (times, status) => {
  const serviceApplyProcessVo = { node: 'ELSEWHERE' as Nodes, ...times }
  expect(progressOf({ ...record(Nodes.PassNode), serviceApplyProcessVo })?.status).toBe(status)
})

test('coupons trade places with points', () => {
  const { Amount, Point, Gold, Coupon } = MoneyType
  const items = [Gold, Point, Coupon, Amount].map((moneyType) => ({
    moneyType,
    status: RefundItemStatus.Finish,
  }))
  expect(getSortedRefundItems(items).map(({ moneyType }) => moneyType)).toEqual([Amount, Coupon, Gold, Point])
})

test('only a number of eight digits or more is masked', () => {
  expect(['13800000001', '1234567'].map(maskPhone)).toEqual(['138****0001', '1234567'])
})
