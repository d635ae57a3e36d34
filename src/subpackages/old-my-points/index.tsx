import { searchStringify } from '@/common/pure/queries'
import { useRedirect } from '@/page-shell/useRedirect'
import { usePageInstance } from '@/platform/navigation/PageHost'

/** The address of the member's points in older links. */
export default function OldMyPointsPage() {
  const { params } = usePageInstance()
  useRedirect(`/subpackages/my-points/index?${searchStringify(params)}`)
  return null
}
