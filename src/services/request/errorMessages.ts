import { getState } from '@/store/store'

/** Codes of the back end that the request layer itself acts on. */
export enum RequestErrorCode {
  /** The member's session has run out. */
  Expiration = 40101,
  /** The member's account is frozen. */
  Freezed = 40301,
}

/** Failures of which the member has been told in full. They reach their callers without a message. */
export const toldFailures = new WeakSet<object>()

/** The app's own wording for codes of the back end, by locale. Codes that are not here keep the server's. */
const messages: Record<string, Record<string, string>> = {
  zh_CN: {
    [RequestErrorCode.Expiration]: '登录已过期，请重新登录',
    [RequestErrorCode.Freezed]: '该账户已冻结，请联系线下门店会员中心',
  },
}

let ownMessages: Record<string, string> | undefined

/** The locale is that of the first look-up that has a table. */
export function getErrorMessage(code: number | string, serverMessage?: string) {
  ownMessages ??= messages[(getState().tenant.entity?.locale ?? 'zh-CN').replace('-', '_')]
  return ownMessages?.[code] || serverMessage
}
