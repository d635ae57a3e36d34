import { CheckinStatus } from '@/common/enums/member'
import type { CheckinActivity, CheckinRecord } from '@/services/member/checkIn'
import { getImageUrlByGlobal } from '@/store/theme'

import type { Task } from './BrowseActivityList'
import { checkinTaskDescInfo } from './checkinTexts'

interface Actions {
  onCheckIn: () => void
  onDescOpen: () => void
}

/** Today's check-in as a task among the others. */
export function getCheckinTask(
  activity: CheckinActivity | undefined,
  record: CheckinRecord | undefined,
  { onCheckIn, onDescOpen }: Actions,
): Task[] {
  if (activity?.status !== CheckinStatus.Running) return []
  const isDone = !!record?.todayCheckin
  return [
    {
      id: '0',
      title: '每日签到',
      icon: getImageUrlByGlobal('sign-in-with-gift/icon-sign-in-task.png'),
      desc: checkinTaskDescInfo(activity).join('；'),
      buttonText: isDone ? '明日再来' : '去完成',
      buttonDisabled: isDone,
      onButtonClick: onCheckIn,
      onDescClick: onDescOpen,
    },
  ]
}
