import { WechatTemplateType } from '@/common/enums/message'
import { findWechatNotices } from '@/session/messages/findWechatNotices'

/** Who invites may hear through WeChat when a friend has earned them a reward. */
export const subscibeWechatMessage = () => findWechatNotices(WechatTemplateType.InvitationRewardNotice)
