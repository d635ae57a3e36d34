import { ActivitiesExecuteStatus, type CardsAreaSpecs, ExchangeMode } from '@/common/enums/game'
import { type GameState, startsAtText, statusMessageOf } from '@/features/games/gameStatus'
import type { PagePictures } from '@/features/games/readPageConfig'
import { todayIfDaily } from '@/features/games/useChances'
import type { FlipCardActivity } from '@/services/games/drawGame'
import type { LotteryTimes } from '@/services/games/lottery'

export interface FlipCardConfig extends PagePictures<'backgroundPicture' | 'coverPicture' | 'rewardPicture'> {
  cardsAreaSpecs?: CardsAreaSpecs | null
  showRewardRecord?: boolean | null
}

export interface FlipCardGame extends FlipCardActivity {
  /** Without it, there are no cards. */
  config?: FlipCardConfig
}

type Conditions = Pick<FlipCardActivity, 'exchangeConditions'>

const conditionOf = ({ exchangeConditions }: Conditions, mode: ExchangeMode) =>
  exchangeConditions?.find(({ exchangeMode }) => exchangeMode === mode)

export const getExchangeLimitByMode = (game: Conditions, mode: ExchangeMode) =>
  conditionOf(game, mode)?.exchangeLimit ?? 0

/** What a chance costs. */
export const getPoint = (game: Conditions) => conditionOf(game, ExchangeMode.PointConsume)?.consumeValue ?? 0

/** Why no card may be turned. Where the prizes are gone or the counts incomplete, the server decides. */
export function obstacleOf({ executeStatus, startTime }: GameState, chances: LotteryTimes) {
  if (executeStatus === ActivitiesExecuteStatus.NotStarted) return startsAtText(startTime)
  if (executeStatus === ActivitiesExecuteStatus.Complete) return '活动已结束！'
  if (chances.availableTimes > 0) return undefined
  if (chances.shareAvailableTimes > 0) return '翻牌次数不足，快去分享吧'
  if (chances.pointExchangeAvailableTimes > 0) return '翻牌次数不足，快去使用积分兑换吧'
  return chances.shareAvailableTimes === 0 && !chances.isShareCountMissing ? '翻牌次数不足' : undefined
}

/** The line above the cards, with its number set apart. */
export function surplusOf(
  game: GameState & Conditions,
  chances: LotteryTimes,
): [before: string, number: number, after: string] {
  const today = todayIfDaily(chances)
  if (statusMessageOf(game)) return [`${today}还剩`, 0, '次翻牌机会']
  if (chances.availableTimes !== 0 || chances.pointExchangeAvailableTimes === 0)
    return [`${today}剩余`, chances.availableTimes, '次翻牌机会']
  return ['', getPoint(game), '积分兑换1次']
}
