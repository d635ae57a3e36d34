import { type Domain, refuse } from './mall'
import { addMember, type Member, members, openSession, smsCode } from './members'

/** What the app keeps of the member who has just logged in. */
const loggedIn = (member: Member, isNew = false) => ({
  login_result: 'SUCCESS',
  member_id: member.id,
  user_session: openSession(member),
  login_record_id: Date.now(),
  open_id: `open-${member.id}`,
  mobile: member.mobile,
  nick_name: member.nick_name,
  avatar_url: member.avatar_url,
  new_member: isNew,
  has_member_card: member.cards.length > 0,
})

export function checkSmsCode(code: unknown) {
  if (code !== smsCode) refuse(13002, '验证码错误，请重新输入')
}

export function checkMobile(mobile: unknown) {
  if (!/^1\d{10}$/.test(String(mobile))) refuse(13001, '请输入正确的手机号')
}

export const passport: Domain = (mall) => {
  mall.post('/MEMBER-CENTER/public/passports/v2/login/mobile', async (context) => {
    const { mobile, sms_verify_code: code } = await context.req.json()
    checkMobile(mobile)
    checkSmsCode(code)
    const member = members.find((known) => known.mobile === mobile)
    return context.json(member ? loggedIn(member) : { login_result: 'REGISTER', mobile, new_member: true })
  })

  mall.post('/MEMBER-CENTER/public/passports/v2/login/password', async (context) => {
    const { mobile, password } = await context.req.json()
    const member = members.find((known) => known.mobile === mobile)
    if (!member?.login_password || member.login_password !== password) refuse(13003, '手机号或密码错误')
    return context.json(loggedIn(member))
  })

  mall.post('/MEMBER-CENTER/public/passports/v2/register', async (context) => {
    const { mobile, nick_name: nickName } = await context.req.json()
    checkMobile(mobile)
    if (members.some((known) => known.mobile === mobile)) refuse(13004, '该手机号已注册')
    return context.json(loggedIn(addMember(mobile, nickName), true), 201)
  })
}
