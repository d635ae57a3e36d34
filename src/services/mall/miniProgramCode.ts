import { DistributionMemberIdentity } from '@/common/enums/distribution'

import { type Answer, get, type Id } from '../client'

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

export interface BargainCode {
  id?: Id
  /** The member's bargain that friends are asked to help with. */
  bid?: Id
  subsiteId?: Id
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

/** `image` is a PNG in base64. */
const getCode = (type: string, page: string, scene: object): Answer<{ image: string }> =>
  get('/WEB-API/front/wechat/jhcode', { scene: JSON.stringify(scene), page, type })

/** Whoever buys through a distributor's code earns that member a commission. */
export const getProductJhCode = (product: ProductCode) => {
  const page = 'subpackages/product-detail/index'
  if (!product.distributionMemberId) return getCode('PRODUCT_DETAIL', page, product)
  const distributionMemberIdentity = DistributionMemberIdentity.Distributor
  return getCode('DISTRIBUTION_GOODS', page, { ...product, distributionMemberIdentity })
}

export const getBargainActivityJhCode = ({ id, bid, subsiteId }: BargainCode) =>
  getCode('BARGAIN_ACTIVITY', 'subpackages/market/bargain/pages/detail/index', {
    id: id || undefined,
    bid: bid || undefined,
    s: subsiteId || undefined,
  })

/** What a code leads to, when it was too long for the code itself. */
export const getSceneByUuid = (uuid: string): Answer =>
  get('/WEB-API/front/wechat/jhcode/uuid/{uuid}', { uuid })

export const getWechatJhcodeUUID = getSceneByUuid
