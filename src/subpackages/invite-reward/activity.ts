import { InvitationStatus } from '@/common/enums/campaign'
import { dateFormat, mallMoment } from '@/common/pure/dates'
import { type PagePictures, readPageConfig } from '@/features/games/readPageConfig'
import type { InvitationActivity, InvitationPicture } from '@/services/campaigns/invitation'

/** A page configuration decides alone, also about the pictures that it lacks. */
export function pictureOf(activity: InvitationActivity, name: InvitationPicture) {
  const config = readPageConfig<PagePictures<InvitationPicture>>(activity.pageConfig)
  return (config ? config[name]?.url : activity[`${name}Url`]) ?? ''
}

export const periodOf = ({ startTimeStamp, endTimeStamp }: InvitationActivity, between: string) =>
  [startTimeStamp, endTimeStamp].map((moment) => dateFormat('YYYY.mm.dd HH:MM', moment)).join(between)

/** What the member is told of an activity that is not running, and whether the page closes then. */
export function checkStatus({ status, startTimeStamp, endTimeStamp }: InvitationActivity, now = Date.now()) {
  const isOff = status !== InvitationStatus.Enabled
  if (now < mallMoment(startTimeStamp ?? 0)) {
    const start = dateFormat('YYYY-mm-dd HH:MM:SS', startTimeStamp)
    return { notice: `活动未开始，开始时间：${start}`, leaves: true }
  }
  if (now > mallMoment(endTimeStamp ?? Infinity)) return { notice: '活动已结束', leaves: isOff }
  return { notice: isOff ? '活动暂未开启' : undefined, leaves: isOff }
}
