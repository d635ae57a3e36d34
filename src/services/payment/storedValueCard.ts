import { type Answer, get, post } from '../client'

/** The yuan on the member's stored-value cards. */
export const getMineStoredValueCardAccount = (
  ignoreServiceError?: boolean,
): Answer<{ storedValueCardAccount: number }> =>
  get('/NUBRA-MEMBER/front/store_value_card/mine/account', {}, { ignoreServiceError })

export const getStoreValueCard = (query?: object): Answer =>
  get('/NUBRA-MEMBER/front/store_value_card', query)

export const getStoreValueCardPaymentQRCode = (cardNo: string, signal?: AbortSignal): Answer =>
  get('/NUBRA-MEMBER/front/store_value_card/payment_qrcode', { cardNo }, { signal })

export const postAmountAccountsBinding = (account: object): Answer =>
  post('/NUBRA-MEMBER/front/amount_accounts/mine/binding', account)
