import { AgreementView } from '@/features/member/agreements/AgreementView'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { getPrivacyAgreementById } from '@/services/member/agreement'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/login/pages/privacy-agreement/index': { id: Id }
  }
}

/** One of the agreements that the mall asks for on their own. */
function Agreement() {
  const { id = '' } = usePageQuery<'/subpackages/login/pages/privacy-agreement/index'>()
  return (
    <AgreementView
      load={async () => {
        const { data } = await getPrivacyAgreementById(id)
        return { title: data?.name || undefined, html: data?.content }
      }}
    />
  )
}

export default withBasicPage()(Agreement)
