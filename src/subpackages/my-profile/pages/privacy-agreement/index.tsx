import { agreementPage } from '@/features/member/agreements/agreementPage'
import { AgreementView } from '@/features/member/agreements/AgreementView'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

import { loadAgreement } from './loadAgreement'

/** An agreement or explanation that the account's settings refer to. */
function Agreement() {
  const query = usePageQuery()
  return <AgreementView inset={40} load={() => loadAgreement(query)} />
}

export default agreementPage(Agreement)
