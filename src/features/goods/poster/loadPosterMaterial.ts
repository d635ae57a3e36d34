import { preloadPictures } from '@/platform/media/pictures'
import { MemberError } from '@/platform/MemberError'
import { getQueryLastApplyRecord } from '@/services/distribution/distribution'
import { getProductJhCode, type ProductCode } from '@/services/mall/miniProgramCode'
import { getSessionAuthorizeLogo } from '@/services/member/passport'
import { orNothing } from '@/session/orNothing'
import { getState } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import type { PosterMaterial } from './ProductPoster'

async function getDistributionMemberInfo() {
  const { data } = await getQueryLastApplyRecord()
  const name = data?.applyName || data?.name
  const avatar = getState().profile.entity?.pic || getImageUrlByGlobal('tvk-default-avata.png')
  return name ? { name, avatar } : undefined
}

/** Fails, with words for the member, where the picture is missing. */
export async function loadPosterMaterial(
  picture: string | undefined,
  scene: ProductCode,
): Promise<PosterMaterial> {
  if (!picture) throw new MemberError('该商品没有图片')
  const [isPictureThere, code, logos, distributor] = await Promise.all([
    preloadPictures([picture]),
    getProductJhCode(scene),
    orNothing(getSessionAuthorizeLogo),
    scene.distributionMemberId ? orNothing(getDistributionMemberInfo) : undefined,
  ])
  if (!isPictureThere) throw new MemberError('读取图片失败')
  return {
    picture,
    code: `data:image/png;base64,${code.data.image}`,
    logo: logos?.data?.homeLogoUrl || undefined,
    distributor,
  }
}
