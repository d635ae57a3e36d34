import { useRedirect } from '@/page-shell/useRedirect'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

/** The address of the member's points in older links. */
export default function OldMyPointsPage() {
  useRedirect(pageUrl('/subpackages/my-points/index', usePageQuery()))
  return null
}
