import { validateCode, validateEmail, validateMobile, validatePayPassword } from './validators'

test.each([
  ['a mobile number', validateMobile, ['13812345678'], ['12812345678', '1381234567', '138123456789']],
  [
    'an e-mail address',
    validateEmail,
    ['abc@x.com', 'a-b@sina.cn', "xia.o'lin+w@mail.ustc.edu.cn"],
    ['ab@qq.com', 'abc@qq.cn', 'abc@qq.com ', 'abc@qqcom', 'abc@qq,com', 'xia lin@qq.com', 'lin@xia@qq.com'],
  ],
  [
    'a payment password',
    validatePayPassword,
    ['112233', '123457', '111112'],
    ['111111', '123456', '543210', '12345', '1234567', '12a456'],
  ],
])('%s', (_, validate, accepted, refused) => {
  expect(accepted.filter((text) => !validate(text))).toEqual([])
  expect(refused.filter((text) => validate(text))).toEqual([])
})

test('a Chinese character takes the room of two', () => {
  expect(validateCode('林夏', 4)).toBe(true)
  expect(validateCode('林夏a', 4)).toBe(false)
  expect(validateCode('', 0)).toBe(true)
})
