import { LoadFailure } from '@/components/states/LoadFailure'
import { MemberError } from '@/platform/MemberError'

import { TextPage } from './TextPage'
import { type Agreement, useAgreement } from './useAgreement'

interface Props {
  load: () => Promise<Agreement>
  inset?: number
}

/** An agreement that fills its page, and gives the page its title. */
export function AgreementView({ load, inset }: Props) {
  const text = useAgreement(async () => {
    const agreement = await load()
    if (!agreement.html) throw new MemberError('暂无协议内容')
    return agreement
  })
  if (text.failed) return <LoadFailure error={text.error} onRetry={text.reload} />
  return text.data ? <TextPage html={text.data} inset={inset} /> : null
}
