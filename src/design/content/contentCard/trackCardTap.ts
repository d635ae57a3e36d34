import { PageType } from '@/common/enums/page'
import { trackHomeFunction, trackMemberFunction } from '@/design/shared/trackTaps'

/** The home page and the member centre each have their own word for a tap, or none. */
export function trackCardTap(
  pageType: PageType | undefined,
  words: { home?: string; memberCenter?: string },
) {
  if (pageType === PageType.Home && words.home) trackHomeFunction(words.home)
  if (pageType === PageType.MemberCenter && words.memberCenter) trackMemberFunction(words.memberCenter)
}
