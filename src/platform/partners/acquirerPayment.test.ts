import { DeviceEventEmitter } from 'react-native'

jest.mock('../sampleMall', () => ({ hasStandIns: true }))
jest.mock('../overlays/actionSheet', () => ({ showActionSheet: async () => 0 }))
jest.mock('./tellSampleMall', () => ({ tellSampleMall: async () => undefined }))

test.each([
  ['android', undefined, [{ errCode: '0000', errStr: '' }]],
  ['ios', { errCode: '0000', errStr: '' }, []],
])(
  'played on %s, the payment app gives its result as it does there',
  async (phonePlatform, answer, events) => {
    jest.resetModules()
    jest.doMock('../phonePlatform', () => ({ phonePlatform }))
    const { UnifyPayModule } = await import('./acquirerPayment')
    const told: unknown[] = []
    const listening = DeviceEventEmitter.addListener(UnifyPayModule.UNIFY_PAY_ALIPAY_RESULT, (result) =>
      told.push(result),
    )
    const channel = UnifyPayModule.UNIFY_PAY_CHANNEL_ALIPAY_MINI_PROGRAM
    expect(await UnifyPayModule.requestPay('{}', channel)).toEqual(answer)
    await new Promise((resolve) => setTimeout(resolve))
    expect(told).toEqual(events)
    listening.remove()
  },
)
