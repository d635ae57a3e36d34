import type { LotteryCodeActivity } from '@/services/campaigns/lotteryCode'
import type { LotteryTimes } from '@/services/games/lottery'
import type { Member } from '@/store/slices/member'

export const route = '/subpackages/lottery-code/index'

export enum ShareType {
  Help = 'help',
  None = 'none',
}

/** How a share would earn a code: by being made, or by a friend's help. */
export type Earning = 'share' | 'help' | undefined

export function earningOf(
  times?: Pick<LotteryTimes, 'shareAvailableTimes' | 'awardAvailableTimes'>,
): Earning {
  if ((times?.shareAvailableTimes ?? 0) > 0) return 'share'
  return (times?.awardAvailableTimes ?? 0) > 0 ? 'help' : undefined
}

/** The title of the shared card, its picture, and what its link tells beside the activity. */
export function describeShare(
  { shareContent, shareAssistContent, shareConfig, reward }: Partial<LotteryCodeActivity>,
  earning: Earning,
  member?: Pick<Member, 'id' | 'pic' | 'nickName'> | null,
) {
  const picture = shareConfig?.sharePicture?.url || reward?.picture?.url || ''
  if (earning !== 'help') return { title: (earning && shareContent) || '', picture, params: {} }
  const params = {
    memberId: member?.id ?? '',
    avatar: member?.pic ?? '',
    nickname: member?.nickName ?? '',
    shareType: ShareType.Help,
  }
  return { title: shareAssistContent || shareContent || '', picture, params }
}
