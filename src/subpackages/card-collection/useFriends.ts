import { CardCollectionShareCodeType, type PopupTypeEnum } from '@/common/enums/cardCollection'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { askAgainUnlessRefused } from '@/features/campaigns/askAgainUnlessRefused'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showToast } from '@/platform/overlays/toast'
import {
  getCardCollectionShareCode,
  giveCardCollectionPuzzle,
  receiveGiveCardCollectionPuzzle,
} from '@/services/campaigns/cardCollection'
import { postHelpRecords } from '@/services/campaigns/helpRecord'
import type { Id } from '@/services/client'
import { shareWeapp } from '@/session/wechatBridge'
import { getCurrentSubsite } from '@/store/selectors'
import { useStore } from '@/store/store'

export interface ShareArguments {
  title: string
  /** The popup that the friend will see. */
  type: PopupTypeEnum
  cardId?: Id
  cardImage?: string | null
}

const route = '/subpackages/card-collection/index'

/** The links that the member shares, and the answers to the link that the member has come by. */
export function useFriends(thumbnail: string, reload: () => Promise<void>, askAgain: () => void) {
  const {
    id = '',
    subsiteId,
    memberId: sharerId = '',
    cardId: givenCardId = '',
  } = usePageQuery<'/subpackages/card-collection/index'>()
  const member = useStore((state) => state.member.entity)

  const loadShareCode = async () =>
    (await getCardCollectionShareCode(id, getCurrentSubsite() ? undefined : subsiteId)).data.shareCode
  const { data: sendShareCode } = useLoad(!!member && loadShareCode, [id], '接口错误')

  const linkFor = ({ type, cardId, cardImage }: Partial<ShareArguments>, shareCode = sendShareCode) => ({
    id,
    subsiteId: getCurrentSubsite()?.id,
    shareCode: shareCode ?? '',
    ...(member && {
      memberId: member.id,
      avatar: member.pic ?? '',
      nickname: member.nickName,
      type,
      cardId,
      cardImage,
    }),
  })

  usePageHandlers({
    onShareAppMessage({ target }) {
      const asked = (target as { dataset?: Partial<ShareArguments> } | undefined)?.dataset ?? {}
      return { title: asked.title, path: pageUrl(route, linkFor(asked)), imageUrl: thumbnail }
    },
  })

  async function send(asked: ShareArguments, shareCode?: string) {
    const isShared = await shareWeapp({
      title: asked.title,
      path: route,
      params: linkFor(asked, shareCode),
      thumbImageUrl: thumbnail,
    })
    if (!isShared) return
    showToast({ title: '分享成功', icon: 'success' })
    if (asked.cardId === undefined) return
    await giveCardCollectionPuzzle(asked.cardId)
    await reload()
  }
  const share = useAction(async (asked: ShareArguments) => {
    // Without the code, a friend who comes would count for nobody.
    const shareCode = sendShareCode ?? (await loadShareCode())
    return () => send(asked, shareCode)
  }, '接口错误')

  const receiveCard = useAction(async () => {
    await receiveGiveCardCollectionPuzzle(givenCardId, sharerId)
    await reload()
  }, askAgainUnlessRefused(askAgain))

  const help = useAction(async () => {
    await postHelpRecords({
      objectId: id,
      helpMemberId: sharerId,
      type: CardCollectionShareCodeType.CardCollection,
    })
    showToast({ title: '助力成功' })
  }, askAgainUnlessRefused(askAgain))

  return { share, receiveCard, help }
}
