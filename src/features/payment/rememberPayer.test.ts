import { MemberError } from '@/platform/MemberError'
import { comeBack, openPage } from '@/store/testing/openPage'

import { rememberPayer } from './rememberPayer'

test('a payment whose page has closed asks for no money on another one', async () => {
  await openPage('/order/index', () => null)
  const checkPayer = rememberPayer()
  await comeBack()
  await expect(checkPayer()).rejects.toThrow(MemberError)
})
