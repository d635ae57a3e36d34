import { CardCollectionTimeRuleType as Rule, PopupTypeEnum } from '@/common/enums/cardCollection'
import type { CardCollectionMine, CollectionTimeRule } from '@/services/campaigns/cardCollection'

import type { ShareArguments } from './useFriends'

type Counter = Exclude<keyof CardCollectionMine, 'collectionPuzzles'>
/** The words before a number, and those after it. */
type Around = [before: string, after: string]

interface Way {
  title: string
  icon: string
  /** A daily way tells its chances. */
  content: string | Around
  chances: Counter
  /** The button while there is nothing to claim. Without a `share` it leads to the member's cards. */
  errand?: { label: string; share?: ShareArguments }
  progress?: { count: Counter; tip: Around; condition: Around }
}

const ways: Record<Rule, Way> = {
  [Rule.FirstAccess]: {
    title: '每日参与打卡',
    icon: 'card-collection/checkin.png',
    content: ['每日首次登录活动，可获得', '次集卡机会'],
    chances: 'firstAccessTimes',
  },
  [Rule.FirstGive]: {
    title: '送好友卡片',
    icon: 'card-collection/give.png',
    content: ['每日首次送好友卡片，可获得', '次集卡机会'],
    chances: 'firstGiveTimes',
    errand: { label: '送好友' },
  },
  [Rule.InviteHelp]: {
    title: '邀请好友助力',
    icon: 'card-collection/help.png',
    content: '活动期间累计相应数量助力值可获得对应次数集卡机会',
    chances: 'activityHelpTimes',
    errand: {
      label: '去邀请',
      share: { title: '求助力！我在收集卡片碎片！需要你的帮助！', type: PopupTypeEnum.AccessInviteHelp },
    },
    progress: { count: 'helpNum', tip: ['已邀请', '人'], condition: ['邀请', '人'] },
  },
  [Rule.InviteRegister]: {
    title: '邀请新人注册',
    icon: 'card-collection/register.png',
    content: '活动期间累计邀请相应数量新人下单可以获得对应次数集卡机会',
    chances: 'activityInviteTimes',
    errand: {
      label: '去邀请',
      share: { title: '邀请你一起来玩集卡，丰富奖品等你拿！', type: PopupTypeEnum.AccessInviteRegister },
    },
    progress: { count: 'inviteNum', tip: ['已邀请', '人'], condition: ['邀请', '人'] },
  },
  [Rule.Consumption]: {
    title: '活动期内累计消费',
    icon: 'card-collection/consumption.png',
    content: '活动期间累计消费相应金额可获得对应次数集卡计划',
    chances: 'activityCumulativeTimes',
    progress: { count: 'cumulativeConsumption', tip: ['已消费', '元'], condition: ['', '元'] },
  },
}

/** A sentence, and the number in it that stands out. */
export type Sentence = [before: string, number?: number, after?: string]

export interface Step {
  reward: string
  condition: string
  /** It is reached. */
  status: boolean
}

export interface Strategy extends Pick<Way, 'title' | 'icon' | 'errand'> {
  type: Rule
  content: Sentence
  hasChance: boolean
  progress?: { steps: Step[]; tip: Sentence }
}

const around = ([before, after]: Around, number?: number | null): Sentence => [
  before,
  number ?? undefined,
  after,
]

function progressOf(
  way: NonNullable<Way['progress']>,
  rules: CollectionTimeRule[],
  mine: CardCollectionMine,
) {
  const count = mine[way.count] ?? 0
  const steps = rules.map(({ rewardValue, conditionValue }) => ({
    reward: `${rewardValue ?? ''}次`,
    condition: around(way.condition, conditionValue ?? 0).join(''),
    status: count >= (conditionValue ?? 0),
  }))
  return { steps, tip: around(way.tip, count) }
}

/** One strategy for each known type of rule that the activity has. */
export const getCardCollectionStrategy = (allRules: CollectionTimeRule[], mine: CardCollectionMine) =>
  Object.values(Rule).flatMap((type): Strategy[] => {
    const rules = allRules.filter((rule) => rule.type === type)
    if (!rules[0]) return []
    const { content, chances, progress, errand, title, icon } = ways[type]
    const hasChance = (mine[chances] ?? 0) > 0
    return [
      {
        type,
        title,
        icon,
        content: typeof content === 'string' ? [content] : around(content, rules[0].rewardValue),
        hasChance,
        errand: hasChance ? undefined : errand,
        progress: progress && progressOf(progress, rules, mine),
      },
    ]
  })
