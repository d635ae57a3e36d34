import { ExchangeMode } from '@/common/enums/game'
import type { OpenBoxActivity } from '@/services/games/drawGame'

export interface InviteStep {
  /** The friends who have to help. */
  consumeValue: number
  /** The chances that they earn the member. */
  exchangeValue: number
}

/** How further chances are earned. */
export function termsOf({ exchangeConditions }: Pick<OpenBoxActivity, 'exchangeConditions'>) {
  const ofMode = (mode: ExchangeMode) =>
    (exchangeConditions ?? []).filter(({ exchangeMode }) => exchangeMode === mode)
  const [byPoints] = ofMode(ExchangeMode.PointConsume)
  return {
    pointExchange: byPoints?.consumeValue ?? 0,
    maxExchangeCount: byPoints?.exchangeLimit ?? 0,
    inviteStep: ofMode(ExchangeMode.ShareAssist).map((step): InviteStep => ({
      consumeValue: step.consumeValue ?? 0,
      exchangeValue: step.exchangeValue ?? 0,
    })),
  }
}

export type Terms = ReturnType<typeof termsOf>

/** In design pixels. */
export const FIRST_STEP_WIDTH = 60
export const STEP_WIDTH = 120

/** How far the friends' help has come. `partialWidth` is the way from the current step towards the next. */
export function progressOf(steps: InviteStep[], inviteCount: number) {
  const thresholds = steps.map(({ consumeValue }) => consumeValue)
  const reached = thresholds.filter((threshold) => inviteCount >= threshold)
  const from = Math.max(...reached)
  const currentIndex = thresholds.indexOf(from)
  const to = currentIndex < 0 ? undefined : thresholds[currentIndex + 1]
  return {
    reachedCount: reached.length,
    currentIndex,
    partialWidth:
      to !== undefined && to > from ? Math.floor(((inviteCount - from) * STEP_WIDTH) / (to - from)) : 0,
    shownCount: Math.min(inviteCount, Math.max(0, ...thresholds)),
  }
}

export type PointOffer = 'EXCHANGE' | 'EARN_POINT' | 'UNDER_POINT' | 'COMPLETED'

interface Purse {
  /** Missing until it is known. */
  pointAmount?: number
  pointExchange: number
  /** The chances that can still be bought. Missing until they are known. */
  exchangesLeft?: number
  /** Where points can be earned. */
  linkPath?: string | null
}

export function pointOfferOf({
  pointAmount,
  pointExchange,
  exchangesLeft,
  linkPath,
}: Purse): PointOffer | undefined {
  if (exchangesLeft === 0) return 'COMPLETED'
  if (exchangesLeft === undefined || exchangesLeft < 0 || pointAmount === undefined) return undefined
  if (pointAmount >= pointExchange) return 'EXCHANGE'
  return linkPath && linkPath !== 'none' ? 'EARN_POINT' : 'UNDER_POINT'
}
