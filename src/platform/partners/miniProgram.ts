import { MemberError } from '../MemberError'

/** What mini programs can do, and this app cannot. */

export const login = () => ({ code: '', errMsg: '' })

export async function requestPayment(_payment: object): Promise<{ errMsg: string }> {
  throw new MemberError('不支持的目标平台')
}
