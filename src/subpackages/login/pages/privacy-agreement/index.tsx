import { usePageInstance } from '@/platform/navigation/PageHost'
import { getPrivacyAgreementById } from '@/services/member/agreement'

import { agreementPage } from '../../agreementPage'
import { AgreementView } from '../../AgreementView'

/** One of the agreements that the mall asks for on their own. */
function Agreement() {
  const { id = '' } = usePageInstance().params
  return (
    <AgreementView
      load={async () => {
        const { name, content } = (await getPrivacyAgreementById(id)).data
        return { title: name || undefined, html: content }
      }}
    />
  )
}

export default agreementPage(Agreement)
