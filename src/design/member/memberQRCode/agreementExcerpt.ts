import { AgreementId } from '@/common/enums/member'
import { askQuietly } from '@/services/client'
import { getStructuresById } from '@/services/mall/structure'

const AGREEMENTS = 20003
const LENGTH = 130

/** The start of a rich text, in plain words. */
export function excerptOf(html: string) {
  const words = html.replace(/<.+?>/g, '').replaceAll('&nbsp;', '')
  return words.length > LENGTH ? `${words.slice(0, LENGTH)}...` : words
}

/** What the agreement about the member card begins with. */
export async function loadAgreementExcerpt() {
  const { children } = (await askQuietly(() => getStructuresById(AGREEMENTS))).data
  const agreement = children?.find(({ id }) => id === AgreementId.MemberCard)
  return excerptOf(agreement?.sections?.[0]?.contentOrText ?? '')
}
