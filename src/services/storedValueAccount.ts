import { type Answer, get } from './client'

/** The yuan on the member's stored-value cards. */
export const getMineStoredValueCardAccount = (
  ignoreServiceError?: boolean,
): Answer<{ storedValueCardAccount: number }> =>
  get('/NUBRA-MEMBER/front/store_value_card/mine/account', {}, { ignoreServiceError })
