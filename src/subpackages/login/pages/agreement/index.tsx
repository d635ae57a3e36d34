import { useSettingVisit } from '@/page-shell/useSettingVisit'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { getAgreements } from '@/services/member/agreement'

import { agreementPage } from '../../agreementPage'
import { AgreementView } from '../../AgreementView'
import { getAgreementHtml } from './getAgreementHtml'

/** The user agreement or the privacy policy. */
function Agreement() {
  const { title = '' } = usePageQuery()
  useSettingVisit('用户协议')
  return <AgreementView load={async () => getAgreementHtml((await getAgreements()).data, title)} />
}

export default agreementPage(Agreement)
