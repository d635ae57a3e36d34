import { RegistrationStatus } from '@/common/enums/mallActivity'
import { formatUrlParams } from '@/common/pure/queries'
import { getMallActivityicketPurchaseInfos } from '@/services/activities/mallActivity'
import {
  getMallActivityAvatars,
  getMallActivityDetail,
  getMallActivityRewardTags,
  getMallActivityShoppingGuide,
  getMallActivitySubsites,
} from '@/services/activities/mallActivityDetail'
import type { Answer } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import type { MallActivityDetail } from '@/store/records/mallActivity'

/** A mini-program code brings both ids in the one value `scene`, beside which nothing is read. */
export function readActivityQuery({ scene, id, subsiteId }: Partial<Record<string, string>>) {
  if (!scene) return { activityId: id, subsiteId }
  const { c, s } = formatUrlParams(unescape(scene))
  return { activityId: c || undefined, subsiteId: s || undefined }
}

/** The page can do without it. */
async function extra<Data>(answer: Answer<Data>) {
  try {
    return (await answer).data
  } catch (error) {
    captureException(error)
    return undefined
  }
}

export async function loadActivity(id: string) {
  const [detail, summaries, shoppingGuide, wechatAvatars, shoppingRewardTag, subsites] = await Promise.all([
    getMallActivityDetail(id),
    extra(getMallActivityicketPurchaseInfos(id)),
    extra(getMallActivityShoppingGuide(id)),
    extra(getMallActivityAvatars(id)),
    extra(getMallActivityRewardTags(id)),
    extra(getMallActivitySubsites(id)),
  ])
  // An activity without registration has a summary that says only that, or none. It is missing where nothing is known.
  const isMissing = !summaries || (!summaries.length && !!detail.data.basicInfo?.earliestSaleTime)
  const ticketPurchaseInfo = isMissing
    ? undefined
    : (summaries.find(({ participationStatus }) => participationStatus !== RegistrationStatus.Null) ?? null)
  const activity: MallActivityDetail = {
    ...detail.data,
    ticketPurchaseInfo,
    shoppingGuide,
    wechatAvatars,
    shoppingRewardTag,
  }
  return { activity, subsiteIds: subsites?.map((subsite) => subsite.id) }
}
