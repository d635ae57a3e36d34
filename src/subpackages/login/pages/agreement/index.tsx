import type { AgreementType } from '@/common/enums/member'
import { AgreementView } from '@/features/member/agreements/AgreementView'
import { getAgreementHtml } from '@/features/member/agreements/getAgreementHtml'
import { useSettingVisit } from '@/page-shell/useSettingVisit'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getAgreements } from '@/services/member/agreement'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/login/pages/agreement/index': { title: AgreementType; from?: 'my-profile' }
  }
}

/** The user agreement or the privacy policy. */
function Agreement() {
  const { title = '' } = usePageQuery<'/subpackages/login/pages/agreement/index'>()
  useSettingVisit('用户协议')
  return <AgreementView load={async () => getAgreementHtml((await getAgreements()).data, title)} />
}

export default withBasicPage()(Agreement)
