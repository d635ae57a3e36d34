import { agreementPage } from '@/features/member/agreements/agreementPage'
import { AgreementView } from '@/features/member/agreements/AgreementView'
import { getAgreementHtml } from '@/features/member/agreements/getAgreementHtml'
import { useSettingVisit } from '@/page-shell/useSettingVisit'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getAgreements } from '@/services/member/agreement'

/** The user agreement or the privacy policy. */
function Agreement() {
  const { title = '' } = usePageQuery()
  useSettingVisit('用户协议')
  return <AgreementView load={async () => getAgreementHtml((await getAgreements()).data, title)} />
}

export default agreementPage(Agreement)
