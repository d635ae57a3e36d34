import { searchStringify } from '@/common/pure/queries'
import { useRedirect } from '@/page-shell/useRedirect'
import { usePageInstance } from '@/platform/navigation/PageHost'

/** The address of an invitation in older links, most of which call the mall "sid". */
export default function OldInviteRewardPage() {
  const { params } = usePageInstance()
  const query = { ...params, subsiteId: params.sid ?? params.subsiteId }
  useRedirect(`/subpackages/invite-reward/pages/detail/index?${searchStringify(query)}`)
  return null
}
