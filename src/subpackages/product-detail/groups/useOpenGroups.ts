import { useDeadline } from '@/components/hooks/useDeadline'
import { useFriendsAnswer } from '@/components/hooks/useFriendsAnswer'
import { useLoad } from '@/components/hooks/useLoad'
import { getGroupBuyingNoProcess } from '@/services/promotions/groupBuying'

import type { Shown } from '../useProduct'

const HOUR = 60 * 60 * 1000

export type OpenGroups = ReturnType<typeof useOpenGroups>

async function loadGroups(rule: Parameters<typeof getGroupBuyingNoProcess>[0]) {
  const { data } = await getGroupBuyingNoProcess(rule)
  const loadedAt = Date.now()
  const groups = (data.result ?? []).map((group) => ({
    ...group,
    closesAt: group.endMsec ? loadedAt + group.endMsec : 0,
  }))
  const ends = groups.map(({ closesAt }) => closesAt).filter((end) => end > loadedAt)
  return {
    groups,
    totalNum: data.totalNum,
    loadedAt,
    firstEnd: ends.length ? Math.min(...ends) : undefined,
  }
}

/** The groups of others that still want members, where the goods are sold to such groups. */
export function useOpenGroups({ product: { groupBuyingInfo: info }, goods }: Shown) {
  const rule = !!info?.togetherFlag && {
    saleRuleId: info.couponDefinitionId ? Number(goods.id) : info.id,
    groupBuyingRuleId: info.groupBuyingRuleId,
  }
  const list = useLoad(rule && (() => loadGroups(rule)), [rule])
  useFriendsAnswer(list.readAgain)
  // Also a group whose row is out of sight must go when its time is over.
  useDeadline(list.data?.firstEnd, list.reload, HOUR)
  return list
}
