import { LoadFailure } from '@/components/states/LoadFailure'

import { TextPage } from './TextPage'
import { type Agreement, useAgreement } from './useAgreement'

/** An agreement that fills its page, and gives the page its title. */
export function AgreementView({ load, inset }: { load: () => Promise<Agreement>; inset?: number }) {
  const { data: html, failed, error, reload } = useAgreement(load)
  if (failed) return <LoadFailure error={error} onRetry={reload} />
  return html ? <TextPage html={html} inset={inset} /> : null
}
