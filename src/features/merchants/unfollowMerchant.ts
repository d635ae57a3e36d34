import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import { deleteFavoriteMerchants } from '@/services/merchants/merchantFollow'
import { MerchantPageClickType } from '@/session/tracking/analyticsVocabulary'

import { trackBrandpageClick, type TrackedMerchant, trackFollowChange } from './trackMerchant'

/** Asks first, and tells whether the member has stopped following. Run it as an action: the call can fail. */
export async function unfollowMerchant(merchantId: Id, merchant: TrackedMerchant = {}) {
  // The filled button is the one that goes on following.
  const { cancel } = await showDialog({
    content: '确认要取消关注么？',
    confirmText: '再想想',
    cancelText: '确定',
  })
  if (!cancel) return false
  trackFollowChange(merchant, 'del')
  await showLoadingWhile({ title: '提交中' }, () => deleteFavoriteMerchants({ merchantId }))
  trackBrandpageClick(merchant, MerchantPageClickType.CancelCollect)
  return true
}
