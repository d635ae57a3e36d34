import { DistributionMemberIdentity } from '@/common/enums/distribution'

import { type Answer, get, type Id } from './client'

/** Every pair but the id brings its "&" along, also where the id is missing. */
const sceneOf = ({ id, ...others }: Record<string, Id | undefined>) =>
  Object.entries(others).reduce(
    (scene, [key, value]) => (value ? `${scene}&${key}=${value}` : scene),
    id ? `id=${id}` : '',
  )

export interface OpenBoxCode {
  id?: Id
  helpMemberId?: Id
  subsiteId?: Id
}

export interface InvitationCode {
  id?: Id
  shareCode?: string
  subsiteId?: Id
}

export interface ProductCode {
  productId: Id
  goodsId?: Id
  subsiteId?: Id
  distributionMemberId?: Id
}

export const getOpenBoxActivityJhCode = ({ id, helpMemberId, subsiteId }: OpenBoxCode): Answer =>
  get('/api/wechat/jhcode', {
    scene: sceneOf({ id, u: helpMemberId, s: subsiteId }),
    page: 'subpackages/market/open-box/pages/detail/index',
    type: 'OPEN_BOX_ACTIVITY',
  })

export const getInviteJhCode = ({ id, shareCode, subsiteId }: InvitationCode): Answer =>
  get('/api/wechat/jhcode', {
    scene: sceneOf({ id, sc: shareCode, s: subsiteId }),
    page: 'subpackages/invite-reward/pages/detail/index',
    type: 'invite',
  })

/** The code of a mall activity, a PNG in base64. `s` is the mall, `c` the activity. */
export const getActivityJhCode = (scene: { s: Id; c: Id }): Answer<string> =>
  get('/api/wechat/jhcode/activity', scene)

/** `image` is a PNG in base64. Whoever buys through a distributor's code earns that member a commission. */
export const getProductJhCode = (product: ProductCode): Answer<{ image: string }> => {
  const distributed = !!product.distributionMemberId
  return get('/WEB-API/front/wechat/jhcode', {
    scene: JSON.stringify({
      ...product,
      distributionMemberIdentity: distributed ? DistributionMemberIdentity.Distributor : undefined,
    }),
    page: 'subpackages/product-detail/index',
    type: distributed ? 'DISTRIBUTION_GOODS' : 'PRODUCT_DETAIL',
  })
}

/** What a code leads to, when it was too long for the code itself. */
export const getSceneByUuid = (uuid: string): Answer =>
  get('/WEB-API/front/wechat/jhcode/uuid/{uuid}', { uuid })

export const getWechatJhcodeUUID = getSceneByUuid
