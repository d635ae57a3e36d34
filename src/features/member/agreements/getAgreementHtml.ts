import { AgreementId, AgreementType } from '@/common/enums/member'
import type { ContentStructure } from '@/services/mall/structure'

/** The agreement that the page's address asks for: the one about privacy, or else that of the users. */
export function getAgreementHtml({ children }: ContentStructure, wanted?: string) {
  if (!children?.length) return {}
  const id = wanted === AgreementType.Privacy ? AgreementId.Privacy : AgreementId.User
  const agreement = children.find((entry) => entry.id === id)
  return { title: agreement?.name ?? '', html: agreement?.sections?.[0]?.contentOrText ?? '' }
}
