import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { useFriendsAnswer } from '@/components/hooks/useFriendsAnswer'
import { useLoad } from '@/components/hooks/useLoad'
import { MemberError } from '@/platform/MemberError'
import { showToast } from '@/platform/overlays/toast'
import {
  getInvitationMineRecord,
  getInvitationMineReward,
  postFontInVitationShareCode,
} from '@/services/campaigns/invitation'
import { $Storage, StorageKey } from '@/store/storage'

import { readGrant } from './rewards'

async function loadReward(id: string) {
  const [isPopupOpened, { data: reward }] = await Promise.all([
    $Storage.get(StorageKey.PopupOpenedState),
    getInvitationMineReward({ id }),
  ])
  if (!reward) return undefined
  const isOpened = !isPopupOpened && !reward.rewardReceiveStockOut && !readGrant(reward).isEmpty
  return { reward, isOpened }
}

async function loadCode(id: string) {
  const { shareCode } = (await postFontInVitationShareCode(id)).data
  if (!shareCode) throw new MemberError('邀请码加载失败')
  return shareCode
}

/** The member's own part in the activity: their code, their friends, and the reward that they are to be told of. */
export function useInviter(id: string, isWanted: boolean) {
  const loadRecords = async () => (await getInvitationMineRecord({ id, page: 1, perPage: 100 })).data.result
  const shareCode = useLoad(isWanted && (() => loadCode(id)), [id])
  const records = useLoad(isWanted && loadRecords, [id])
  useFriendsAnswer(records.readAgain)
  const news = useLoad(isWanted && (() => loadReward(id)), [id])
  useAfterLoad(news, (told) => {
    if (told?.reward.rewardReceiveStockOut) showToast({ title: '活动太火爆啦,奖品已领光,更多活动敬请期待～' })
  })
  const closeNews = () => news.update((last) => last && { ...last, isOpened: false })
  return { shareCode, records, news: news.data, closeNews }
}
