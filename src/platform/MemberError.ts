/** A failure whose words are for the member. Without words there is nothing to tell: the member has ended it. */
export class MemberError extends Error {
  override name = 'MemberError'
}
