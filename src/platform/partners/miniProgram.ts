/** What mini programs can do, and this app cannot. */

export const login = () => ({ code: '', errMsg: '' })

export async function requestPayment(_payment: object): Promise<{ errMsg: string }> {
  throw new Error('不支持的目标平台')
}
