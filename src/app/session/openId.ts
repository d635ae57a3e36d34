import { $Storage, StorageKey } from '@/app/store/storage'
import { login } from '@/platform/miniProgram'
import { postMemberWechatInfoByLoginCode } from '@/services/passport'

/** The member's id with WeChat, or an empty text. */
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
