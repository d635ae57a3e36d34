import { WechatTemplateType } from '@/common/enums/message'
import { wechat } from '@/platform/partners/wechat'
import { getWechatTemplates } from '@/services/messages/subscribeNotice'

/** Who invites may hear through WeChat when a friend has earned them a reward. */
export async function subscibeWechatMessage() {
  const { data } = await getWechatTemplates(WechatTemplateType.InvitationRewardNotice)
  return () => data?.length && wechat.requestSubscribeMessage(data.map(({ templateId }) => templateId))
}
