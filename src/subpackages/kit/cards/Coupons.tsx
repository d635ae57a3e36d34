import { useState } from 'react'

import { showCouponInstruction } from '@/features/coupons/actions/showCouponInstruction'
import { ClaimCoupon } from '@/features/coupons/card/ClaimCoupon'
import { PreviewCoupon } from '@/features/coupons/card/PreviewCoupon'
import { SelectCoupon } from '@/features/coupons/card/SelectCoupon'
import { UseCoupon } from '@/features/coupons/card/UseCoupon'
import { showToast } from '@/platform/overlays/toast'

import { Section } from '../Section'
import { coupons } from './samples'

const tell = (title: string) => () => showToast({ title })
const button = (text: string, disabled = false) => [{ text, disabled, onPress: tell(`点了${text}`) }]
const rules = {
  text: '规则',
  type: 'default',
  onPress: () => showCouponInstruction(`<p>${coupons.cash.couponRule.instructions}</p>`),
} as const

/** The card of each scene. */
export function Coupons() {
  const [selected, setSelected] = useState(true)
  return (
    <>
      <Section title="我的券">
        <UseCoupon coupon={coupons.cash} buttons={button('去使用')} onClick={tell('打开详情')} />
        <UseCoupon coupon={coupons.discount} buttons={[rules]} />
        <UseCoupon
          coupon={{ ...coupons.pictured, qrcodeConfig: coupons.cash.qrcodeConfig }}
          disabled
          labelConfig={{ label: '未中奖' }}
          buttons={button('已过期', true)}
          onClick={tell('打开详情')}
        />
      </Section>
      <Section title="领券">
        <ClaimCoupon coupon={coupons.pictured} buttons={button('立即领取')} />
        <ClaimCoupon coupon={coupons.cash} buttons={button('去使用')} watermark="received" />
        <ClaimCoupon coupon={coupons.parking} watermark="expired" />
      </Section>
      <Section title="选券">
        <SelectCoupon coupon={coupons.parking} selected={selected} onSelectChange={setSelected} />
        <SelectCoupon coupon={{ ...coupons.cash, tip: '还差40元可用' }} disabled />
      </Section>
      <Section title="预览">
        <PreviewCoupon coupon={coupons.package} />
        <PreviewCoupon coupon={coupons.pictured} />
      </Section>
    </>
  )
}
