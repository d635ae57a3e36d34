import { createMarks } from '../../marks'
import { memberIds } from '../../member/memberIds'
import { memberById } from '../../member/members'
import { guides } from '../../merchants/records/guides'
import { pictureOf } from '../../pictures/addresses'

const { linXia, guBei, creator, thin, long, guideWithCard } = memberIds

const introductions: Record<number, string> = {
  [linXia]: '喜欢咖啡、鲜花和周末的早晨。',
  [guBei]: '跑步，露营，偶尔下厨。',
  [creator]: '替你先逛一遍。每周三、周六更新。',
  [long]:
    '一个把商场当客厅的人，记录每一家新店、每一次换季和每一顿值得排队的饭。住得近，走路七分钟，所以下雨也来，打折也来，没什么事更要来。不收钱，不探店，只写自己掏腰包的。胃口好，脚力好，记性不太好，写错价格请在评论里提醒我。',
  [guideWithCard]: '做了八年咖啡，欢迎来吧台聊天。',
}

/** They may link goods to their notes. */
export const creatorIds = [linXia, creator]

/** A member as the community sees one. */
export function authorOf(memberId: number) {
  const { nick_name: name, avatar_url: avatar } = memberById(memberId)
  const guide = guides.find((each) => each.memberId === memberId)
  const isCreator = creatorIds.includes(memberId)
  return {
    memberId,
    name,
    avatar: avatar || undefined,
    introduction: introductions[memberId],
    isCreator,
    guide,
    badge: isCreator || guide ? pictureOf('entry', { thing: guide ? '🛎️' : '⭐' }) : undefined,
  }
}

/** Whom members follow, by member id. */
export const memberFollows = createMarks({
  [linXia]: [guBei, creator],
  [guBei]: [linXia, creator],
  [long]: [linXia, creator],
  [thin]: [creator],
  [creator]: guides.map(({ memberId }) => memberId),
  ...Object.fromEntries(guides.map(({ memberId }) => [memberId, [creator]])),
})

/** Whom members have blocked, by member id. */
export const blocks = createMarks()

/** How a member, or a visitor, stands to another. */
export function followStateOf(memberId: number | undefined, otherId: number) {
  const isFan = memberId !== undefined && memberFollows.has(otherId, memberId)
  if (memberFollows.has(memberId, otherId)) return isFan ? 'FOLLOWEACH' : 'FOLLOWED'
  return isFan ? 'FOLLOWBACK' : 'FOLLOW'
}
