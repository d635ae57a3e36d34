import { UnifyPayModule } from './acquirerPayment'
import { wechat } from './wechat'

const webpage = { scene: 0, title: '', description: '', thumbImageUrl: '', webpageUrl: '' } as const

test.each([
  ['a share', () => wechat.shareWebpage(webpage)],
  ['a mini program', () => wechat.launchMiniProgram({ originalId: 'gh_1', type: 0, path: '/index' })],
  ['the question for WeChat', () => wechat.isInstalled()],
  ['a login with WeChat', () => wechat.authorise()],
  ['a payment', () => UnifyPayModule.requestPay('{}', UnifyPayModule.UNIFY_PAY_CHANNEL_WECHAT)],
])('on a phone without the module, %s says that it is not available', async (_, call) => {
  await expect(call()).rejects.toThrow('当前版本不支持')
})
