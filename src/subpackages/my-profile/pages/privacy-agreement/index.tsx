import { AgreementView } from '@/features/member/agreements/AgreementView'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'

import { loadAgreement } from './loadAgreement'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/my-profile/pages/privacy-agreement/index': {
      id: Id
      title?: string
      type?: 'logout' | 'arithmetic'
    }
  }
}

/** An agreement or explanation that the account's settings refer to. */
function Agreement() {
  const query = usePageQuery<'/subpackages/my-profile/pages/privacy-agreement/index'>()
  return <AgreementView inset={40} load={() => loadAgreement(query)} />
}

export default withBasicPage()(Agreement)
