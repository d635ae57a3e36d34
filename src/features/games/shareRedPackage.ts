import { showToast } from '@/platform/overlays/toast'
import { captureException } from '@/services/errorReporter'
import { type LuckyRedPackage, postLuckyRedPackageShareRecords } from '@/services/games/luckyRedPackage'
import { shareWeapp } from '@/session/wechatBridge'
import { getImageUrlByGlobal } from '@/store/theme'

export const sharePictureOf = (redPackage?: LuckyRedPackage) =>
  redPackage?.luckyRedPackagePageShowVo?.forwardPicture?.url ||
  getImageUrlByGlobal('lucky-red-package/%E5%88%86%E4%BA%AB%E5%9B%BE.png')

/** Hands the red package of a paid order to friends in WeChat. */
export async function shareRedPackage(redPackage: LuckyRedPackage, orderNumber: string) {
  const { id } = redPackage
  postLuckyRedPackageShareRecords({ id: String(id), orderNo: orderNumber }).catch(captureException)
  const isShared = await shareWeapp({
    title: redPackage.title ?? '',
    path: '/subpackages/lucky-red-package/index',
    params: { orderNumber, id },
    thumbImageUrl: sharePictureOf(redPackage),
  })
  if (isShared) showToast({ title: '分享成功', icon: 'success' })
}
