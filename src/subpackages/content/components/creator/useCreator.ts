import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { getContentUserInfo } from '@/services/content/contentUser'
import { useStore } from '@/store/store'

/** Who may see the creators' pages: a member who belongs to a merchant. Others come as `null`. */
export function useCreator() {
  useLoginNeeded()
  const memberId = useStore((state) => state.member.entity?.id)
  const check = useLoad(
    memberId !== undefined &&
      (async () => {
        const merchant = (await getContentUserInfo(String(memberId))).data.merchant
        return merchant ? { memberId, merchantId: merchant.id, subsiteId: String(merchant.subsiteId) } : null
      }),
  )
  useLoadingIndicator(check.loading)
  const leave = useAction(() => navigateBackIncludeHome)
  return { check, leave: leave.run }
}
