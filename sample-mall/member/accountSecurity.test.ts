/** @jest-environment node */
import { createMall } from '../createMall'
import { addMember, openSession, smsCode } from './members'

const mall = createMall()
const mine = '/MEMBER-CENTER/front/members/mine'
const code = { code: smsCode }

async function send(method: string, path: string, body: object, userSession = '') {
  const headers = { 'content-type': 'application/json', userSession }
  const answer = await mall.request(path, { method, body: JSON.stringify(body), headers })
  const text = await answer.text()
  return { status: answer.status, data: text && JSON.parse(text) }
}

const logIn = async (mobile: string) => {
  const login = { mobile, sms_verify_code: smsCode }
  return (await send('POST', '/MEMBER-CENTER/public/passports/v2/login/mobile', login)).data
}

test('after a change of number the new one logs in, and the old one is free', async () => {
  const member = addMember('13700000001')
  const session = openSession(member)
  const change = { mobile: '13700000002', sms_verify_code: smsCode }
  expect(await send('PUT', `${mine}/mobile`, change, session)).toMatchObject({ data: { code: 13005 } })

  const { data: token } = await send('POST', `${mine}/mobile/verify_code_token`, code, session)
  expect(await send('PUT', `${mine}/mobile`, { ...change, token }, session)).toMatchObject({ status: 200 })
  expect(await logIn('13700000002')).toMatchObject({ login_result: 'SUCCESS', member_id: member.id })
  expect(await logIn('13700000001')).toMatchObject({ login_result: 'REGISTER' })
})

test('a payment password is set only in a session that has read a code', async () => {
  const member = addMember('13700000003')
  const [session, other] = [openSession(member), openSession(member)]
  await send('POST', `${mine}/verify_code_token`, code, session)
  const set = (from: string) =>
    send('POST', '/MEMBER-CENTER/front/members/v1/mine/pay_password', { password: '135790' }, from)
  expect([(await set(other)).status, (await set(session)).status]).toEqual([400, 200])
})

test('a closed account ends every session, and its number stays out for a while', async () => {
  const member = addMember('13700000004')
  const [session, other] = [openSession(member), openSession(member)]
  await send('POST', `${mine}/log_off`, { sms_verify_code: smsCode }, session)
  expect((await send('POST', `${mine}/verify_code_token`, code, other)).status).toBe(401)
  expect(await logIn('13700000004')).toMatchObject({ code: 11600112 })
})
