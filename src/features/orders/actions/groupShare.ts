import type { ShareRequest } from '@/page-shell/pageHandlers'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import { shareWeapp } from '@/session/wechatBridge'

import type { ActionOrder } from './actionOrder'

const path = '/subpackages/product-detail/index'

export function getGroupInvitation({ groupBuyingInfo: group, products }: ActionOrder) {
  if (!group) return undefined
  return {
    params: { productId: group.groupProductId, goodsId: group.goodsId, groupBuyingId: group.id },
    goodsName: products[0]?.name ?? '',
    picture: group.groupBuyingRule.groupBuyingPic ?? undefined,
  }
}

export function onGroupBuyingShare(order: ActionOrder) {
  const invitation = getGroupInvitation(order)
  if (!invitation) return
  void shareWeapp({
    path,
    params: { ...invitation.params, subsiteId: order.subsiteId },
    title: `跟我一起拼！${invitation.goodsName}`,
    thumbImageUrl: invitation.picture,
  })
}

/** The order whose button has asked for the page to be shared. */
export const getSharedOrderId = ({ from, target }: ShareRequest) =>
  from === 'button' ? (target as { dataset?: { id?: Id } } | undefined)?.dataset?.id : undefined

/** What a page of orders shares: the group of the order that has asked, else nothing of its own. */
export function answerGroupShare(request: ShareRequest, orders: ActionOrder[]) {
  const order = orders.find(({ id }) => String(id) === String(getSharedOrderId(request)))
  const invitation = order && getGroupInvitation(order)
  if (!invitation) return undefined
  return {
    path: pageUrl(path, { ...invitation.params, subsiteId: order.subsiteId }),
    imageUrl: invitation.picture,
    title: `跟我一起拼！${invitation.goodsName}`,
  }
}
