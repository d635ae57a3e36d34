import {
  DistributionPageTypeEnum,
  type DistributionShareRecord,
  postDistributionShareRecord,
} from '@/services/distribution/distribution'
import { captureException } from '@/services/errorReporter'
import { getState } from '@/store/store'

type Share = Omit<DistributionShareRecord, 'shareMemberId'> & {
  shareMemberId?: DistributionShareRecord['shareMemberId'] | null
}

/** Records that a distributor has shared goods, so that what they sell is credited. The member is not told. */
export function distributionTrack({ shareMemberId, ...share }: Share) {
  const lacksGoods =
    share.pageType === DistributionPageTypeEnum.GoodsDetail && !(share.productId && share.goodsId)
  if (!shareMemberId || lacksGoods) return
  const subsiteId = share.subsiteId || String(getState().subsite.entity?.id ?? '')
  const send = async () => postDistributionShareRecord({ ...share, shareMemberId, subsiteId })
  send().catch(captureException)
}
