import { useState } from 'react'

import { PageType } from '@/common/enums/page'
import { parsePageDocument, transformProtocol } from '@/common/pure/pageDocument'
import { useLoad } from '@/components/hooks/useLoad'
import { MemberAssetsEntityId } from '@/design/member/memberAssets/assets'
import { useOwnName } from '@/links/webPage'
import { useNavigationTitle } from '@/page-shell/useNavigationTitle'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getFrontPageByType } from '@/services/mall/page'
import { useStore } from '@/store/store'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/coupons-center/pages/my-balance-coupons/index': { title?: string }
  }
}

const USUAL_TITLE = '余额券'

interface Tree {
  props?: { children?: { type: string; props?: { entities?: { id: number; name?: string }[] } }[] }
}

async function loadBoardName() {
  const { data } = await getFrontPageByType({ type: PageType.MemberCenter, relationSubsite: true })
  const tree = transformProtocol(parsePageDocument<{ body?: { tree?: Tree } }>(data?.config))
  const boards = tree?.props?.children?.find(({ type }) => type === 'memberAssets')?.props?.entities
  return boards?.find(({ id }) => id === MemberAssetsEntityId.BalanceVoucher)?.name || USUAL_TITLE
}

/** The page is called as its board in the member centre, and each mall may call that differently. */
export function useBoardTitle() {
  const title = useOwnName(usePageQuery<'/subpackages/coupons-center/pages/my-balance-coupons/index'>().title)
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const [visit, setVisit] = useState({ subsiteId, hasMoved: false })
  if (visit.subsiteId !== subsiteId) setVisit({ subsiteId, hasMoved: visit.subsiteId !== undefined })

  const { data: boardName } = useLoad(visit.hasMoved && loadBoardName)
  const wanted = visit.hasMoved ? boardName : title || USUAL_TITLE
  useNavigationTitle(wanted)
}
