import type { WechatTemplateType } from '@/common/enums/message'
import { wechat } from '@/platform/partners/wechat'
import { getWechatTemplates } from '@/services/messages/subscribeNotice'

/** Gives what asks the member in WeChat for such notices. Where there are none, or no WeChat, there is nothing to ask. */
export async function findWechatNotices(type: WechatTemplateType) {
  if (!(await wechat.supportsOpenPlatform())) return undefined
  const ids = (await getWechatTemplates(type)).data.map(({ templateId }) => templateId)
  return ids.length ? () => wechat.requestSubscribeMessage(ids) : undefined
}
