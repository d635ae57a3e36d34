import { ActivityMode } from '@/common/enums/product'
import { pageUrl } from '@/platform/navigation/url'
import { getTagByRewardType } from '@/services/checkout/cart'
import type { PresaleActivity } from '@/services/promotions/presale'
import type { Goods } from '@/store/records/goods'

import type { PromotionRow } from './goodsPromotion'

/** The round in which members reserve and then buy. A presale that is paid in full has none. */
export const getReserveRound = (presale?: PresaleActivity | null) =>
  presale?.mode === ActivityMode.Reserve ? presale.rounds?.[0] : undefined

/** What goods are offered with; each row leads to all the goods of its promotion. The limit of a presale comes last. */
export function getPromotionRows({ rules }: Goods, presale?: PresaleActivity | null): PromotionRow[] {
  const rows = (rules ?? []).flatMap(({ id, name, rewardType, rewardMark }) => {
    const tag = getTagByRewardType(rewardType, rewardMark ?? undefined)
    const query = { promotionRuleId: id, tag, promotionRuleName: name, rewardType }
    return tag
      ? { rewardType, tag, text: name, link: pageUrl('/subpackages/search-result/index', query) }
      : []
  })
  const limit = getReserveRound(presale)?.quantityLimit
  return limit ? [...rows, { tag: '限购', text: `每场活动每用户限购${limit}件` }] : rows
}
