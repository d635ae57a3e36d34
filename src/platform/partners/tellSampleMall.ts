import { sampleMallAddress } from '../sampleMall'

/** A real partner tells the mall of a payment; its stand-in tells the sample mall. Answers why it was refused, if it was. */
export async function tellSampleMall(partner: 'acquirer' | 'mini-program', payment: string) {
  try {
    const response = await fetch(`${sampleMallAddress}/stand-ins/${partner}/paid`, {
      method: 'POST',
      body: payment,
    })
    return response.ok ? undefined : String((await response.json()).message)
  } catch {
    return '网络异常'
  }
}
