import { memberIds } from '../../member/memberIds'
import { seedMember } from '../../member/members'
import { distributors } from './distributors'

export interface Application {
  status: 'WAITING' | 'SUCCESS' | 'FAIL'
  name: string
  /** Only the card acquirer wants a contract. */
  awaitsSignature?: boolean
  remark?: string
}

const applicants = {
  waiting: seedMember({ id: 91, nick_name: '等消息的小鹿', real_name: '陆小鹿', birthday: '1998-03-12' }),
  refused: seedMember({ id: 92, nick_name: '再试一次的阿乐', real_name: '何乐乐', birthday: '1995-08-08' }),
  unsigned: seedMember({ id: 93, nick_name: '还没签约的可可', real_name: '唐可可', birthday: '1999-10-24' }),
}

/** The latest application of each member. */
export const applications = new Map<number, Application>([
  [memberIds.creator, { status: 'SUCCESS', name: '陈枫' }],
  [applicants.waiting.id, { status: 'WAITING', name: '陆小鹿' }],
  [applicants.refused.id, { status: 'FAIL', name: '何乐', remark: '姓名与实名信息不一致' }],
  [applicants.unsigned.id, { status: 'WAITING', name: '唐可可', awaitsSignature: true }],
])

/** The signature is all that the card acquirer waits for. */
export function signContract(memberId: number) {
  const application = applications.get(memberId)
  if (!application?.awaitsSignature) return
  applications.set(memberId, { name: application.name, status: 'SUCCESS' })
  distributors.add(memberId)
}

/** The first mall pays commission to WeChat, the others through the card acquirer. */
export const paysToBankCards = (subsiteId: number) => subsiteId !== 1
