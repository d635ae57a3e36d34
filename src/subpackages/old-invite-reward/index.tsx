import { useRedirect } from '@/page-shell/useRedirect'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

/** The address of an invitation in older links, most of which call the mall "sid". */
export default function OldInviteRewardPage() {
  const query = usePageQuery()
  const subsiteId = query.sid ?? query.subsiteId
  useRedirect(pageUrl('/subpackages/invite-reward/pages/detail/index', { ...query, subsiteId }))
  return null
}
