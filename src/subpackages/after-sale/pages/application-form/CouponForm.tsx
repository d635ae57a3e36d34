import { useState } from 'react'
import { View } from 'react-native'

import { AfterSaleOrderType } from '@/common/enums/afterSale'
import { VirtualOrderStatusReq } from '@/common/enums/virtualProduct'
import { useAction } from '@/components/hooks/useAction'
import { Stepper } from '@/components/inputs/Stepper'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { couponAfterSaleUrl } from '@/features/after-sale/afterSalePages'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showToast } from '@/platform/overlays/toast'
import { postCouponAfterSalesDetai } from '@/services/after-sale/afterSale'

import { CouponTicketCard } from '../../shared/CouponTicketCard'
import { FormRow } from '../../shared/FormRow'
import { Panel } from '../../shared/Panel'
import { couponSumText, readCouponList } from './couponList'
import { FormFrame, ReasonRow, RefundPathRow } from './FormFrame'
import { showFiled, useApplication } from './useApplication'

const refunds = pageUrl('/subpackages/my-virtual-orders/index', { status: VirtualOrderStatusReq.Refund })

export function CouponForm({ orderId }: { orderId: string }) {
  const look = useLook()
  const { couponList } = usePageQuery<'/subpackages/after-sale/pages/application-form/index'>()
  const application = useApplication(AfterSaleOrderType.Virtual)
  const { reason, memberRemark, uploads } = application
  const [coupons, setCoupons] = useState(() => readCouponList(couponList))
  const setQuantity = (index: number, quantity: number) =>
    setCoupons((all) => all.map((coupon, place) => (place === index ? { ...coupon, quantity } : coupon)))

  async function file() {
    if (!reason) return showToast({ title: '请选择申请原因' })
    if (!uploads.checkComplete()) return
    const { data } = await application.whileFiling(refunds, () =>
      postCouponAfterSalesDetai({
        orderId,
        reasonId: reason.id,
        definitions: coupons.map(({ ticket, quantity }) => ({ ...ticket.definition, quantity })),
        memberRemark,
        memberPictures: uploads.stored.map(({ id, url }) => ({ id, url })),
      }),
    )
    return showFiled('售后申请提交成功，请等待客服审核', data?.id ? couponAfterSaleUrl(data.id) : refunds)
  }
  const submit = useAction(file, '提交失败', { holdsPage: true })

  return (
    <FormFrame application={application} isReady={!submit.running} onSubmit={submit.run}>
      {coupons.length > 0 && (
        <Panel>
          <View style={look.coupons}>
            {drawRows(coupons, ({ ticket, quantity }, index) => (
              <CouponTicketCard key={ticket.definition.id} ticket={ticket}>
                <Stepper
                  count={quantity}
                  max={ticket.definition.quantity ?? 1}
                  onChange={(count) => setQuantity(index, count)}
                />
              </CouponTicketCard>
            ))}
          </View>
        </Panel>
      )}
      <Panel title="退款信息">
        <FormRow title="申请类型" value="退券退款" />
        <ReasonRow application={application} />
        <FormRow title="申请金额" value={couponSumText(coupons)} valueStyle={look.total} />
        <RefundPathRow application={application} noLine />
      </Panel>
    </FormFrame>
  )
}

const useLook = createLook({
  coupons: { gap: 24, paddingVertical: 14 },
  total: { fontWeight: 700, color: '#000' },
})
