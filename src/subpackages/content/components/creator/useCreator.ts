import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { getContentUserInfo } from '@/services/content/contentUser'
import { useStore } from '@/store/store'

/** Who may see the creators' pages: a member who belongs to a merchant. A check that has failed refuses too. */
export function useCreator() {
  useLoginNeeded()
  const memberId = useStore((state) => state.member.entity?.id)
  const check = useLoad(
    memberId !== undefined &&
      (async () => {
        const merchant = (await getContentUserInfo(String(memberId))).data?.merchant
        return merchant ? { memberId, merchantId: merchant.id, subsiteId: String(merchant.subsiteId) } : null
      }),
  )
  useLoadingIndicator(check.loading)
  const leave = useAction(() => navigateBackIncludeHome)
  return { creator: check.data, isRefused: check.failed || check.data === null, leave: leave.run }
}
