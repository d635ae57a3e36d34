import { AppTemplateEvent, WechatTemplateType } from '@/common/enums/message'
import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { postMessageReminds } from '@/services/messages/subscribeNotice'
import { tryAppSubscribeByType } from '@/session/messages/noticeSubscription'
import { getCurrentSubsite } from '@/store/selectors'

/** Has the member told shortly before an offer goes on sale. Fails when the reminder could not be stored. */
export async function remindOfOffer(
  saleRuleId: Id,
  { name, saleTime }: { name: string | null; saleTime?: string | null },
) {
  if (!(await tryAppSubscribeByType(AppTemplateEvent.CreditEshopSaleRegular, { objValue: saleRuleId })))
    return
  await postMessageReminds({
    objId: Number(saleRuleId),
    param: {
      saleRuleName: name ?? '',
      saleRuleId: String(saleRuleId),
      subsiteId: getCurrentSubsite()?.id ?? '',
    },
    remindTime: saleTime ?? '',
    templateType: WechatTemplateType.CreditEshopSaleRegular,
  })
  showToast({ title: '订阅成功，将在开售5分钟前提醒您' })
}
