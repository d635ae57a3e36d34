import { login } from '@/platform/partners/miniProgram'
import { postMemberWechatInfoByLoginCode } from '@/services/member/passport'
import { $Storage, StorageKey } from '@/store/storage'

/** The id that WeChat gives the member, or an empty text. */
export async function getOpenId() {
  const stored = await $Storage.get(StorageKey.OpenId, '')
  if (stored) return stored
  try {
    const { openId } = (await postMemberWechatInfoByLoginCode(login().code)).data
    await $Storage.set(StorageKey.OpenId, openId)
    return openId ?? ''
  } catch {
    return ''
  }
}
