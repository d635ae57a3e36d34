import { activityIds } from '../sample-mall/activities/records/activities'
import { smsCode } from '../sample-mall/member/members'
import { openApp } from './support/openApp'

const activity = `/subpackages/mall-activity/pages/detail/index?id=${activityIds.needsReview}`
const coupon = '/subpackages/product-detail/index?goodsId=1571101'
const profile = '/subpackages/my-profile/pages'
const passwords = `${profile}/password-setting/index`
const loginCheck = `${profile}/sms-verification/index?type=loginPassword`
const lotteryCoupons = '/subpackages/coupons-center/index?couponSource=OFFLINE'
const proveNumber = ['获取验证码', '确定', smsCode, '下一步']

test.each([
  ['a registration', activity.replace('detail', 'ticket-choice'), ['确定', '下一步'], activity],
  ['a choice of gifts', '/pages/my-carts/index', ['选择赠品'], '/subpackages/my-carts-in-sub/index'],
  ['a purchase of coupons', coupon, ['立即抢购'], coupon],
  ['a new payment password', passwords, ['会员账户', ...proveNumber], passwords],
  ['a new login password', loginCheck, proveNumber, loginCheck],
  [
    'a choice of habits',
    `${profile}/my-profile-editor/index`,
    ['爱好'],
    `${profile}/my-profile-editor/index`,
  ],
  ['a choice of invoice', '/subpackages/my-checkout/index', ['发票'], '/subpackages/my-checkout/index'],
  ['a draw', lotteryCoupons, ['立即使用', '立即抽奖'], lotteryCoupons],
])(
  'a browser that is reloaded in the middle of %s leads to where that begins',
  async (_, from, steps, begin) => {
    const phone = await openApp(from, { member: true })
    for (const step of steps) await (step === smsCode ? phone.type('短信验证码', step) : phone.tap(step))
    await phone.settle()
    expect(phone.page.url()).not.toContain(begin)
    await phone.page.reload()
    await phone.page.waitForURL((url) => url.href.includes(begin))
  },
)
