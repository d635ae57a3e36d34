import { useLoad } from '@/components/hooks/useLoad'
import { showToast } from '@/platform/overlays/toast'
import {
  getInvitationMineRecord,
  getInvitationMineReward,
  postFontInVitationShareCode,
} from '@/services/campaigns/invitation'
import { $Storage, StorageKey } from '@/store/storage'

import { readGrant } from './rewards'

async function loadReward(id: string, signal: AbortSignal) {
  const [isPopupOpened, { data: reward }] = await Promise.all([
    $Storage.get(StorageKey.PopupOpenedState),
    getInvitationMineReward({ id }),
  ])
  if (!reward || signal.aborted) return undefined
  if (reward.rewardReceiveStockOut) {
    showToast({ title: '活动太火爆啦,奖品已领光,更多活动敬请期待～' })
    return undefined
  }
  return { reward, isOpened: !isPopupOpened && !readGrant(reward).isEmpty }
}

/** The member's own part in the activity: their code, their friends, and the reward that they are to be told of. */
export function useInviter(id: string, isWanted: boolean) {
  const loadCode = async () => (await postFontInVitationShareCode(id)).data.shareCode
  const loadRecords = async () =>
    (await getInvitationMineRecord({ id, page: 1, perPage: 100 })).data.result ?? []

  const shareCode = useLoad(isWanted && loadCode, [id])
  const records = useLoad(isWanted && loadRecords, [id])
  const news = useLoad(isWanted && ((signal) => loadReward(id, signal)), [id])
  const closeNews = () => news.update((last) => last && { ...last, isOpened: false })
  return { shareCode, records, news: news.data, closeNews }
}
