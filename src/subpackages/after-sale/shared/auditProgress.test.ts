import { EnumRefundStatus as Refund, EnumVirtualOrderStatus as Audit } from '@/common/enums/afterSale'

import { getDetailProgressBarInfo } from './auditProgress'

test.each([
  [Audit.Applying, Refund.Applying, '审核中', 'filed', 1, '已完成'],
  [Audit.Applying, null, '审核中', '', 1, '已完成'],
  [Audit.ApplySucc, Refund.Applying, '审核通过', 'audited', 2, '退款中'],
  [Audit.ApplySucc, Refund.RefundSucc, '退款成功', 'refunded', 2, '已完成'],
  [Audit.ApplyFail, Refund.RefundSucc, '审核不通过', 'audited', 1, '已完成'],
])('%s and %s read %s', (status, refundStatus, ...expected) => {
  const times = { createTime: 'filed', auditTime: 'audited', refundTime: 'refunded' }
  const progress = getDetailProgressBarInfo('coupons', { status, refundStatus, ...times })
  expect([progress.status, progress.time, progress.current, progress.stages[2]?.title]).toEqual(expected)
})
