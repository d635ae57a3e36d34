import { maskSecrets } from './maskSecrets'

test.each([
  [
    { userSession: 's', openId: 'o', wx_unionid: 'u', id: 7 },
    { userSession: '***', openId: '***', wx_unionid: '***', id: 7 },
  ],
  [
    { smsVerifyCode: '123456', code: '1234' },
    { smsVerifyCode: '***', code: '***' },
  ],
  [
    { code: 13000, message: '已取消' },
    { code: 13000, message: '已取消' },
  ],
  [
    { member: [{ cardNo: 622 }], token: '' },
    { member: [{ cardNo: '***' }], token: '' },
  ],
  ['{"payPassword":"a&b","amount":5}', '{"payPassword":"***","amount":5}'],
  ['/login?loginCode=12&page=2', '/login?loginCode=***&page=2'],
  ['/open-card?tempParam=%7B%22mobile%22%3A%22139%22%7D', '/open-card?tempParam=***'],
  ['/captcha/x7k2/verify', '/captcha/***/verify'],
  ['No buyer 330106199001011234', 'No buyer ***'],
  [
    '{"consignee_name":"林夏","consignee_mobile":"13800000001","phone":13800000001,"order":138000000012}',
    '{"consignee_name":"***","consignee_mobile":"***","phone":"***","order":138000000012}',
  ],
  ['call +8613800000001,13900000002 at 1716282000000', 'call +***,*** at 1716282000000'],
  ['?url=%2Fseek%3Fmember%3D%2213800000001%22', '?url=%2Fseek%3Fmember%3D%22***%22'],
  ['Request failed with status code 401', 'Request failed with status code 401'],
])('%j becomes %j', (value, expected) => {
  expect(maskSecrets(value)).toEqual(expected)
})

test('what leads back to itself, and a picture in text form, are no trouble', () => {
  const page: Record<string, unknown> = { route: 'home' }
  page.self = page
  expect(maskSecrets(page)).toEqual({ route: 'home', self: '(circular)' })
  const picture = 'pwdA'.repeat(500_000)
  expect(maskSecrets(picture)).toBe(picture)
})
