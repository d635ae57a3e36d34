import { backEndAnswers } from '../testing/backEnd'
import { getContractUrl } from './distribution'

test('the contract leads back to an address that is sent as it stands', async () => {
  const calls = backEndAnswers({})
  await getContractUrl('https://mall.example')
  expect(calls[0]?.line).toBe(
    'GET /NUBRA-MEMBER/front/members/identities/apply_records/contract_url?returnUrl=https://mall.example/h5/h5-back-miniprogram.html',
  )
})
