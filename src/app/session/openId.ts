import { $Storage, StorageKey } from '@/app/store/storage'
import { postMemberWechatInfoByLoginCode } from '@/services/passport'

/** The member's id with WeChat, or an empty text. */
export async function getOpenId() {
  const stored = await $Storage.get(StorageKey.OpenId, '')
  if (stored) return stored
  try {
    // Only a mini program has a login code to send.
    const { openId } = (await postMemberWechatInfoByLoginCode('')).data
    await $Storage.set(StorageKey.OpenId, openId)
    return openId ?? ''
  } catch {
    return ''
  }
}
