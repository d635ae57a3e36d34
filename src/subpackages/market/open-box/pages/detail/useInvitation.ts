import { useAction } from '@/components/hooks/useAction'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { pageUrl } from '@/platform/navigation/url'
import { shareWeapp } from '@/session/wechatBridge'
import { getState } from '@/store/store'

import { landingPage } from '../../routes'
import type { OpenBoxGame } from '../../useOpenBoxActivity'

/** The card that asks a friend for help: it answers the page's share event, and is what the result sends. */
export function useInvitation(id: string | undefined, game: OpenBoxGame | undefined, onSent: () => void) {
  function onShareAppMessage() {
    const { member, subsite } = getState()
    const params = { id, name: game?.name, helpMemberId: member.entity?.id, subsiteId: subsite.entity?.id }
    return {
      path: pageUrl(landingPage, params),
      imageUrl: game?.config.sharePicture?.url ?? '',
      title: game?.shareConfig?.shareContent ?? '',
    }
  }
  usePageHandlers({ onShareAppMessage })

  return useAction(async () => {
    const { imageUrl, ...card } = onShareAppMessage()
    if (await shareWeapp({ ...card, thumbImageUrl: imageUrl })) onSent()
  }).run
}
