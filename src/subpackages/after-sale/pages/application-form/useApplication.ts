import { useState } from 'react'

import { AfterSaleOrderType, EnumReasonsType } from '@/common/enums/afterSale'
import { PictureType } from '@/common/enums/picture'
import { useLoad } from '@/components/hooks/useLoad'
import { tellThen } from '@/components/overlays/tellThen'
import { useUploads } from '@/components/uploads/useUploads'
import { appRouter } from '@/platform/navigation/appRouter'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { getAfterSaleReasons, getVirtualReasons, type Reason } from '@/services/orders/reason'
import { orderOnce } from '@/session/orderOnce'
import { uploadPicture } from '@/session/uploads/uploadPicture'

export const MOST_PICTURES = 6

const kinds = {
  [AfterSaleOrderType.Normal]: { maxlength: 140, getReasons: () => getAfterSaleReasons() },
  [AfterSaleOrderType.Virtual]: {
    maxlength: 200,
    getReasons: () => getVirtualReasons(EnumReasonsType.AfterSale),
  },
  [AfterSaleOrderType.MallActivity]: {
    maxlength: 200,
    getReasons: () => getVirtualReasons(EnumReasonsType.MallActivity),
  },
}

export type Popup = 'reason' | 'refundPath' | 'returnPath' | 'backMode' | 'price'

export type Application = ReturnType<typeof useApplication>

/** What the forms for goods, coupons and tickets share: a reason, a remark, pictures, and one popup at a time. */
export function useApplication(orderType: AfterSaleOrderType) {
  const { maxlength, getReasons } = kinds[orderType]
  const reasons = useLoad(async () => (await getReasons()).data, [], '获取售后原因失败', { keep: true })
  const [reason, setReason] = useState<Reason>()
  const [memberRemark, setMemberRemark] = useState('')
  const [popup, openPopup] = useState<Popup>()
  const uploads = useUploads({
    limit: MOST_PICTURES,
    upload: (path) => uploadPicture(PictureType.AfterSale, path),
  })
  const closePopup = () => openPopup(undefined)
  return {
    reasons,
    reason,
    setReason,
    maxlength,
    memberRemark,
    setMemberRemark,
    uploads,
    popup,
    openPopup,
    closePopup,
  }
}

/** `listUrl` leads to where the member sees whether the application was filed, in case its answer is lost. */
export const whileFiling = <Result>(listUrl: string, send: () => Promise<Result>) =>
  orderOnce(() => showLoadingWhile({ title: '申请提交中', mask: true }, send), listUrl)

/** Says that the application is filed, and gives the way to it, which takes the form's place. */
export const showFiled = (title: string, url: string) =>
  tellThen({ title, duration: 2000 }, () => appRouter.redirectTo({ url }))
