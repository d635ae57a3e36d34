import { AppTemplateEvent, WechatTemplateType } from '@/common/enums/message'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { postMessageReminds } from '@/services/messages/subscribeNotice'
import { tryAppSubscribeByType } from '@/session/messages/noticeSubscription'
import type { Goods } from '@/store/records/goods'

/** Has the member told shortly before goods go on sale. Fails when the reminder could not be stored. */
export async function remindOfSale(
  { id: goodsId, saleTime }: Goods,
  product: { id: Id; name: string },
  remindTime = saleTime?.time ?? '',
) {
  if (!(await tryAppSubscribeByType(AppTemplateEvent.GoodsSaleRegular, { objValue: goodsId }))) return
  await showLoadingWhile({ title: '提交中' }, () =>
    postMessageReminds({
      objId: Number(goodsId),
      param: { productName: product.name, productId: product.id, goodsId },
      remindTime,
      templateType: WechatTemplateType.GoodsSaleRegular,
    }),
  )
  showToast({ title: '订阅成功，将在开售5分钟前提醒您' })
}
