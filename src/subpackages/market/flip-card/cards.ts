import { RewardType } from '@/common/enums/campaign'
import { CardsAreaSpecs } from '@/common/enums/game'
import { randomString } from '@/common/pure/unique'
import type { FlipCardReward } from '@/services/games/drawGame'

/** It lies face down until it is given a reward. */
export interface Card extends FlipCardReward {
  id: string
}

const CARDS_IN_A_ROW = 3

const rowCounts: Record<CardsAreaSpecs, number> = {
  [CardsAreaSpecs.Layout33]: 3,
  [CardsAreaSpecs.Layout23]: 2,
  [CardsAreaSpecs.Layout13]: 1,
}

export function dealCards(specs?: CardsAreaSpecs | null): Card[] {
  const rows = (specs && rowCounts[specs]) ?? 3
  return Array.from({ length: rows * CARDS_IN_A_ROW }, () => ({ id: randomString(8) }))
}

function shuffled<Item>(items: Item[]) {
  const rest = [...items]
  return items.flatMap(() => rest.splice(Math.floor(Math.random() * rest.length), 1))
}

/**
 * Shows on the other cards what else there was to win, each prize once at most. The cards that are left over show the
 * blank, or the drawn prize in a game without blanks.
 */
export function revealOthers(cards: Card[], drawn: Card, rewards: FlipCardReward[]): Card[] {
  const isBlank = ({ rewardType }: FlipCardReward) => rewardType === RewardType.None
  const filler = rewards.find(isBlank) ?? drawn
  const prizes = shuffled(
    rewards.filter((reward) => !isBlank(reward) && reward.pictrueUrl !== drawn.pictrueUrl),
  )
  const places = shuffled(cards.filter(({ id }) => id !== drawn.id))
  return cards.map((card) => {
    if (card.id === drawn.id) return drawn
    const { pictrueUrl, rewardType } = prizes[places.indexOf(card)] ?? filler
    return { id: card.id, pictrueUrl, rewardType }
  })
}
