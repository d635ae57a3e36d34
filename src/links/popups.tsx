import { modal } from '@/components/overlays/Modal'
import { PicturePopup, PopupPicture } from '@/components/overlays/PicturePopup'
import { tellNoSuchPage } from '@/platform/navigation/appRouter'
import { captureException } from '@/services/errorReporter'
import { getMembershipCardLevelRetentionInfo } from '@/services/member/memberCardLevel'
import { isKnownPicture } from '@/store/knownHosts'

import { askFirst } from './askFirst'
import { type LinkParams, type Middleware, OperatorType } from './dispatcher'

type ShowPopup = (params: LinkParams) => unknown

function showPicture({ url, isFromOutside }: LinkParams) {
  const picture = String(url)
  if (isFromOutside && !isKnownPicture(picture)) return tellNoSuchPage()
  modal({
    pageRelated: true,
    modalProps: { label: '图片' },
    content: (close) => (
      <PicturePopup onClose={close}>
        <PopupPicture src={picture} label="图片" />
      </PicturePopup>
    ),
  })
}

async function showLevelRetention() {
  const { tellLevelRetention } = await import('@/session/member/levelRetention')
  const retention = await askFirst(() => getMembershipCardLevelRetentionInfo().catch(captureException))
  if (retention) await tellLevelRetention(retention)
}

/** What lies over the page in place of opening another. The member code stands on a floor above, and is handed over. */
export function popupMiddleware(showMemberCode: () => void): Middleware {
  const popups = new Map<string, ShowPopup>([
    ['memberQRCode', showMemberCode],
    ['service.memberRelegation', showLevelRetention],
    ['popupPicture', showPicture],
  ])
  return (next) => (operator) => {
    if (operator.type !== OperatorType.Popup) return next(operator)
    return popups.get(operator.params.target)?.(operator.params)
  }
}
