import { AgreementId, AgreementType } from '@/common/enums/member'
import type { ContentStructure } from '@/services/mall/structure'

/** The terms of service. Where there are none, the page keeps its title. */
export function getAgreementHtml({ children }: ContentStructure, isUpdate: boolean) {
  const section = children?.find(({ id }) => id === AgreementId.Clause)?.sections?.[0]
  if (!section) return { html: '' }
  const name = section.name || AgreementType.Clause
  return { title: isUpdate ? `${name}更新提醒` : name, html: section.contentOrText ?? '' }
}
