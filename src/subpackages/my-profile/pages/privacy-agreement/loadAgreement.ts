import { getAgreementHtml } from '@/features/member/agreements/getAgreementHtml'
import type { Agreement } from '@/features/member/agreements/useAgreement'
import { getStructuresById } from '@/services/mall/structure'
import { getPrivacyAgreementById } from '@/services/member/agreement'

/** The closing agreement, the explanation of an algorithm, or else the one of several agreements that `title` names. */
export async function loadAgreement({
  id = '',
  type,
  title,
}: Partial<Record<string, string>>): Promise<Agreement> {
  if (type === 'logout') {
    const { data } = await getPrivacyAgreementById(id)
    return { title: data?.name || undefined, html: data?.content }
  }
  const { data: structure } = await getStructuresById(id)
  if (type !== 'arithmetic') return getAgreementHtml(structure, title)
  const section = structure.sections?.[0]
  return { title: section?.name || undefined, html: section?.contentOrText }
}
