import { useEffect, useRef } from 'react'

import { CardCollectionShareCodeType } from '@/common/enums/cardCollection'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useCampaignQuery } from '@/features/campaigns/useCampaignQuery'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { showToast } from '@/platform/overlays/toast'
import { postHelpRecords } from '@/services/campaigns/helpRecord'
import { isRefusal } from '@/services/request/errorMessages'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { useStore } from '@/store/store'

/**
 * Helps the friend whose link this is, once a member sees the page in the link's mall. A help that has not been judged
 * is sent again when the member comes back, such as from the login.
 */
export function useFriendHelp() {
  const { id, helpMemberId, subsiteId } = useCampaignQuery()
  const isInItsMall = useStore((state) => String(state.subsite.entity?.id) === subsiteId)
  const isMember = useIsLoggedIn()
  const isShown = useIsPageShown()
  const isDue = isInItsMall && isMember && isShown
  const isTaken = useRef(false)

  useEffect(() => {
    if (!isDue || isTaken.current || !id || !helpMemberId) return
    isTaken.current = true
    postHelpRecords({ objectId: id, helpMemberId, type: CardCollectionShareCodeType.OpenBox }).then(
      () => showToast({ title: '助力成功' }),
      (error: unknown) => {
        isTaken.current = isRefusal(error)
        requestErrorHandler(error, '接口错误')
      },
    )
  }, [isDue, id, helpMemberId])
}
