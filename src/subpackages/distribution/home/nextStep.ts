import { MembersIdentitiesApplyStatus } from '@/common/enums/distribution'
import type { DistributorApplication } from '@/services/distribution/distribution'

export interface Notice {
  title: string
  content: string
  confirmText: string
  /** Where its button leads; without it the member stays. */
  leadsTo?: 'back' | 'simpleApplication'
}

/** What a member who is no distributor meets, by the state of their application. */
export function nextStep(
  application: DistributorApplication | null,
  isSupportChinaums: boolean,
): Notice | 'sign' | undefined {
  if (!application?.auditStatus) return undefined
  const isWaiting = application.auditStatus === MembersIdentitiesApplyStatus.Waiting
  const message = application.message ?? ''
  const remark = application.remark ?? ''
  if (!isSupportChinaums)
    return {
      title: message,
      content: remark,
      confirmText: '确认',
      leadsTo: isWaiting ? 'back' : 'simpleApplication',
    }
  if (application.signStatus === 0) return 'sign'
  return isWaiting
    ? { title: '提示', content: message, confirmText: '我知道了', leadsTo: 'back' }
    : { title: '提示', content: `${message}：${remark}`, confirmText: '重新申请' }
}
