import { openApp, takeTroubles } from './openApp'
const shot = (p: any, n: string) => p.photograph(`/tmp/looks/read-16/s-${n}.png`, false)
test('collector', async () => {
  const p = await openApp('/subpackages/coupons-center/index')
  await p.tap('已阅读并同意用户协议和隐私政策'); await p.type('手机号', '13800000027'); await p.type('短信验证码', '123456'); await p.tap('登录/注册')
  await p.page.waitForURL('**/coupons-center/index*'); await p.settle()
  await p.tap('咖啡立减券'); await p.settle(); await p.scroll(250); await p.settle(); await shot(p,'1')
  await p.back(); await p.settle()
  for (let i=0;i<3;i++){await p.scroll(9000); await p.settle()}
  await shot(p,'2')
  await p.tap('线下券'); await p.settle(); await shot(p,'3')
  await p.tap('出示券码'); await p.settle(); await p.page.waitForTimeout(400); await shot(p,'4'); await p.tap('关闭券码'); await p.page.waitForTimeout(600)
  for (let i=0;i<3;i++){await p.scroll(9000); await p.settle()}
  await shot(p,'5')
  console.log(takeTroubles())
}, 120000)
test('store', async () => {
  const p = await openApp('/subpackages/coupons-center/pages/my-balance-coupons/index?title=钱包', {member:true})
  await p.tap('杭州澜枫广场'); await p.settle(); await shot(p,'6')
  await p.tap('滨江澜枫天地'); await p.settle(); await p.page.waitForTimeout(800); await shot(p,'7')
  await p.open('/subpackages/market/watchword/index?id=391&subsiteId=3'); await p.page.waitForTimeout(600); await shot(p,'8')
  await p.open('/subpackages/market/watchword/index?id=393'); await p.find('活动已结束'); await p.tap('确定'); await p.settle(); console.log(p.page.url())
  await p.open('/subpackages/send-coupon/pages/coupon-details/index?couponRuleId=361'); await p.tap('提醒我'); await p.page.waitForTimeout(1000); await shot(p,'9')
  await p.open('/subpackages/send-coupon/pages/coupon-details/index?couponRuleId=302&couponDataId=60000'); await shot(p,'a')
  console.log(takeTroubles())
}, 120000)
