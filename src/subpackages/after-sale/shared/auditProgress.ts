import {
  EnumRefundStatus,
  EnumVirtualOrderStatus,
  MallActivityAfterSaleStatus,
  MallActivityRefundStatus,
} from '@/common/enums/afterSale'
import type { AuditedAfterSale } from '@/services/after-sale/afterSaleRecords'

import type { Progress } from './ProgressBanner'

export enum EnumStatus {
  Commit = '已提交',
  UnderReview = '审核中',
  Pass = '审核通过',
  Finish = '退款成功',
  Cancel = '审核不通过',
}

const words = {
  coupons: { audit: EnumVirtualOrderStatus, refund: EnumRefundStatus },
  tickets: { audit: MallActivityAfterSaleStatus, refund: MallActivityRefundStatus },
}

const at = (current: number, status: EnumStatus, time?: string | null): Progress => ({
  current,
  status,
  time,
  stages: [
    { icon: 'submitted.png', title: '提交申请' },
    { icon: 'refund-icon.png', title: '审核中' },
    { icon: 'finish.png', title: status === EnumStatus.Pass ? '退款中' : '已完成' },
  ],
})

/** The banner of a refund that is only audited: nothing is sent back. */
export function getDetailProgressBarInfo(kind: keyof typeof words, record: AuditedAfterSale) {
  const { audit, refund } = words[kind]
  const { status, refundStatus, createTime, auditTime, refundTime } = record
  if (status === audit.ApplyFail) return at(1, EnumStatus.Cancel, auditTime)
  if (status === audit.ApplySucc)
    return refundStatus === refund.RefundSucc
      ? at(2, EnumStatus.Finish, refundTime)
      : at(2, EnumStatus.Pass, auditTime)
  return at(
    1,
    EnumStatus.UnderReview,
    status === audit.Applying && refundStatus === refund.Applying ? createTime : '',
  )
}
