import { showToast } from '@/platform/overlays/toast'
import type { MerchantUser } from '@/services/merchants/merchant'
import { track } from '@/session/tracking/tracker'
import { EC_GUIDE_CONSULTANT_CLICK } from '@/session/tracking/trackerEvents'
import { openWeapp } from '@/session/wechatBridge'

interface Options {
  /** What the tracker calls the tap. */
  trigger?: string
  /** The message about a missing card stops taps while it shows. */
  mask?: boolean
}

/** A guide is reached through their business card, which is a page of the mall's mini program. */
export function consultGuide(
  guide: MerchantUser,
  beforeLeaving?: () => void,
  { trigger = 'onShowMerchantInfoPopup', mask }: Options = {},
) {
  const hasCard = !!guide.wechatCardPicture?.path
  track({
    name: EC_GUIDE_CONSULTANT_CLICK,
    trigger,
    data: { guideMemberId: guide.memberId, isPopupSuccess: hasCard },
  })
  if (!hasCard) return showToast({ title: '导购还没有上传名片哦', mask })
  beforeLeaving?.()
  void openWeapp({ path: 'subpackages/merchant-guide/pages/card/index', params: { id: guide.id } })
}
