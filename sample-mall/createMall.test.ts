/** @jest-environment node */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { createMall } from './createMall'
import { subsites } from './mall/subsite'

const mall = createMall()

const post = (path: string, body: object, headers = {}) =>
  mall.request(path, {
    method: 'POST',
    body: JSON.stringify(body),
    headers: { 'content-type': 'application/json', ...headers },
  })

const login = (mobile: string, code = '123456') =>
  post('/MEMBER-CENTER/public/passports/v2/login/mobile', { mobile, sms_verify_code: code })

const profile = (session: string) =>
  mall.request('/NUBRA-MEMBER/front/members/mine/profile', { headers: { userSession: session } })

const types = ['storePage', 'platformPage', 'memberCenterPage', 'tabBar', 'storeSearchPage']

test('the pages of every mall show pictures that exist and lead to topics that exist', async () => {
  const calls = subsites.flatMap(({ id }) =>
    types.map((type) =>
      mall.request(`/WEB-API/front/page/type/${type}`, { headers: { subsiteId: `${id}` } }),
    ),
  )
  const pages = await Promise.all(calls.map(async (call) => (await call).json()))
  const texts = pages.map(({ config }) => config as string)
  expect(texts.map((text) => JSON.parse(text).body.tree.type)).toEqual(texts.map(() => 'root'))

  const addresses = new Set(texts.flatMap((text) => text.match(/http:[^"]+\/pictures\/[^"]+/g) ?? []))
  for (const [, id] of texts.join().matchAll(/"target":"topic","id":(\d+)/g)) {
    addresses.add(`/WEB-API/front/page/${id}`)
  }
  const failed = await Promise.all(
    [...addresses].map(async (address) => ((await mall.request(address)).ok ? [] : [address])),
  )
  expect(failed.flat()).toEqual([])
})

test('a background names its picture with the address of the mall', async () => {
  const answer = await mall.request('http://mall.example/WEB-API/front/page/181')
  expect(await answer.text()).toContain('url(http://mall.example/pictures/')
})

test('a page of a type that nobody designed comes without a document', async () => {
  const answer = await mall.request('/WEB-API/front/page/type/creditEshopPage', {
    headers: { subsiteId: '3' },
  })
  expect(await answer.json()).toMatchObject({ config: '' })
})

test.each([
  [
    'an unknown call',
    () => mall.request('/NUBRA-ORDER/front/none'),
    404,
    404,
    /GET \/NUBRA-ORDER\/front\/none/,
  ],
  ['a wrong code', () => login('13800000001', '000000'), 400, 13002, /验证码/],
  ['a member call without a session', () => mall.request('/MEMBER-CENTER/addresses/mine'), 401, 401, /登录/],
  ['a session that has ended', () => profile('gone'), 401, 40101, /过期/],
])('%s is refused with a code and a message', async (_, call, status, code, message) => {
  const answer = await call()
  expect(answer.status).toBe(status)
  expect(await answer.json()).toEqual({ code, message: expect.stringMatching(message) })
})

test('a new number registers, is the same member at the next login, and is nobody after the logout', async () => {
  const mobile = '13911112222'
  const invited = await (await login(mobile)).json()
  expect(invited).toMatchObject({ login_result: 'REGISTER' })
  const register = '/MEMBER-CENTER/public/passports/v2/register'
  expect(await (await post(register, { mobile })).json()).toMatchObject({ code: 13005 })
  const registered = await (await post(register, invited)).json()
  const { member_id: id, user_session: session } = await (await login(mobile)).json()
  expect(id).toBe(registered.member_id)
  expect(await (await profile(session)).json()).toMatchObject({ mobile })
  await post('/NUBRA-MEMBER/front/members/logout', {}, { userSession: session })
  expect((await profile(session)).status).toBe(401)
})

test('a phone that mistypes the code too often is asked for a captcha, and only that phone', async () => {
  const rule = async (unique: string) => {
    const path = '/NUBRA-MESSAGE/front/captcha/picture_captcha_rule'
    return (await mall.request(path, { headers: { unique } })).json()
  }
  const mistype = () =>
    post(
      '/MEMBER-CENTER/public/passports/v2/login/mobile',
      { mobile: '13800000001', sms_verify_code: '000000' },
      { unique: 'one' },
    )
  await mistype()
  await mistype()
  expect(await rule('one')).toEqual({ enabled: false })
  await mistype()
  expect([await rule('one'), await rule('other')]).toEqual([{ enabled: true }, { enabled: false }])
})

test('a built web app answers every page route beside the calls', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'web-'))
  writeFileSync(join(folder, 'index.html'), 'the app')
  const both = createMall({ webBuild: folder })
  const page = await both.request('/subpackages/topic/index?id=101', { headers: { accept: 'text/html' } })
  expect(await page.text()).toBe('the app')
  expect((await both.request('/api/subsites')).headers.get('content-type')).toMatch('json')
  expect((await both.request('/NUBRA-ORDER/front/none')).status).toBe(404)
  rmSync(folder, { recursive: true })
})
