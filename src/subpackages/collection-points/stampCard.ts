import { CollectionPointActivityTimeRuleType as RuleType } from '@/common/enums/campaign'
import { readPageConfig } from '@/features/games/readPageConfig'
import type { CollectionPointActivity, CollectionPointCount } from '@/services/campaigns/collectionPoint'
import { getImageUrlByGlobal } from '@/store/theme'

type Picture = { path?: string | null } | null
type SlotPictures = Partial<Record<`${'defalut' | 'custom'}${'Collected' | 'UnCollected'}Picture`, Picture>>

/** The misspelt names are the back office's. */
interface PageConfig {
  backgroundPicture?: Picture
  collectedPointsPicture?: (SlotPictures & { type?: string | null }) | null
}

export function getPageConfig(text?: string | null) {
  const { backgroundPicture, collectedPointsPicture: slots } = readPageConfig<PageConfig>(text) ?? {}
  const set = slots?.type === 'DEFALULT' ? 'defalut' : 'custom'
  return {
    bg:
      backgroundPicture?.path ||
      getImageUrlByGlobal('market/collection-point/collection-point-new-background.png'),
    collectedPicture:
      slots?.[`${set}CollectedPicture`]?.path ||
      getImageUrlByGlobal('market/collection-point/defalut-collected-pic.png'),
    unCollectedPicture:
      slots?.[`${set}UnCollectedPicture`]?.path ||
      getImageUrlByGlobal('market/collection-point/defalut-un-collected-pic.png'),
  }
}

const PAGE = 10

/** The card's pages, and for each of their slots whether it is stamped. A card without a goal ends with a whole page. */
export function getPoints(count?: CollectionPointCount): boolean[][] {
  if (!count) return []
  const total = count.totalCount ?? 0
  const slots =
    count.shortCount == null ? Math.max(Math.ceil(total / PAGE), 1) * PAGE : total + count.shortCount
  return Array.from({ length: Math.ceil(slots / PAGE) }, (_, page) =>
    Array.from({ length: Math.min(PAGE, slots - page * PAGE) }, (__, slot) => page * PAGE + slot < total),
  )
}

export const ruleWords = {
  [RuleType.Consumption]: '单笔消费满',
  [RuleType.ConsumptionPerFull]: '单笔消费每满',
}

export function participatorsText({ participators }: Pick<CollectionPointActivity, 'participators'>) {
  const scopes = participators?.[0]?.scopes ?? []
  return scopes.length ? `${scopes.map(({ name }) => name).join('，')}消费才可获得集点` : ''
}

export function limitsText({ collectionRule }: Pick<CollectionPointActivity, 'collectionRule'>) {
  const { limitEveryDay, limit } = collectionRule ?? {}
  return [limitEveryDay && `每人每天可集${limitEveryDay}点`, limit && `活动期间可集${limit}点`]
    .filter(Boolean)
    .join('，')
}
