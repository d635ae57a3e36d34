import { useLoad } from '@/components/hooks/useLoad'
import { usePageInstance } from '@/platform/navigation/PageHost'
import type { PageInstance } from '@/platform/navigation/pageStack'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { captureException } from '@/services/errorReporter'
import { getMerchantsSimpleInfo, getMerchantUsers } from '@/services/merchants/merchant'
import { useStore } from '@/store/store'

/** The blocks of a page come one after another, and several want the same. A failed call is not kept. */
function oncePerPage<Data>() {
  const asked = new WeakMap<PageInstance, Promise<Data>>()
  return (page: PageInstance, ask: () => Promise<Data>) => {
    const answer = asked.get(page) ?? ask()
    asked.set(page, answer)
    answer.catch(() => asked.delete(page))
    return answer
  }
}

export const loadSimpleInfo = async (subsiteId: number, merchantId: number) =>
  (await getMerchantsSimpleInfo(subsiteId, merchantId)).data

const loadGuides = async (merchantId: number) => (await getMerchantUsers(merchantId)).data

export const shareSimpleInfo = oncePerPage<Awaited<ReturnType<typeof loadSimpleInfo>>>()
const shareGuides = oncePerPage<Awaited<ReturnType<typeof loadGuides>>>()

/** The merchant on whose page the block stands; 0 on any other page. */
export const usePageMerchantId = () => Number(usePageQuery().merchantId) || 0

/** The mall of that merchant, which need not be the one that the app shows. */
export function usePageSubsiteId() {
  const { storeId, subsiteId } = usePageQuery()
  const current = useStore((state) => state.subsite.entity?.id)
  return Number(storeId || subsiteId) || current
}

/** The page's merchant, as it was when the page opened. */
export function usePageMerchant() {
  const page = usePageInstance()
  const merchantId = usePageMerchantId()
  const subsiteId = usePageSubsiteId()
  return useLoad(
    !!merchantId &&
      subsiteId !== undefined &&
      (() => shareSimpleInfo(page, () => loadSimpleInfo(subsiteId, merchantId))),
    [merchantId],
    captureException,
    { keep: true },
  ).data
}

/** The shopping guides of the page's merchant: `data` holds none until they are known. */
export function usePageMerchantGuides(isWanted = true) {
  const page = usePageInstance()
  const merchantId = usePageMerchantId()
  const guides = useLoad(
    isWanted && !!merchantId && (() => shareGuides(page, () => loadGuides(merchantId))),
    [merchantId],
    captureException,
    { keep: true },
  )
  return { ...guides, data: guides.data ?? [] }
}
