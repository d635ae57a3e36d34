import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { transformHtml } from '@/common/pure/markup'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { showCouponInstruction } from '@/features/coupons/actions/showCouponInstruction'
import type { CouponCardData } from '@/features/coupons/card/couponCardData'
import { PreviewCoupon } from '@/features/coupons/card/PreviewCoupon'
import type { BoughtCouponGroup } from '@/services/virtual-goods/virtualOrder'
import { getImageUrlByGlobal } from '@/store/theme'

import { OperatorText } from '../orderBlocks'
import { getTimeString } from '../orderTexts'
import { CouponRows, type CouponUse, hasRows } from './CouponRows'

function toCard({ couponRule }: BoughtCouponGroup): CouponCardData {
  if (!couponRule) return {}
  const { consumeRule, couponValue, pictureConfigs, ...rule } = couponRule
  return {
    couponRule: { ...rule, subsites: [] },
    couponValue,
    consumeRule,
    pictureUrl: pictureConfigs?.[0]?.url,
  }
}

/** One kind of coupon: its card, and under it the single coupons. */
export function VirtualDetailCouponItem({
  couponDetail: group,
  ...use
}: CouponUse & { couponDetail: BoughtCouponGroup }) {
  const look = useLook()
  const { isSimple } = useThemeTones()
  const [expandTip, setExpandTip] = useState(false)
  const instructions = transformHtml(group.couponRule?.instructions) ?? '暂无使用规则'

  const renderController = () => (
    <View style={look.controller}>
      <Text style={look.validity}>{getTimeString(group)}</Text>
      <Pressable
        role="button"
        aria-label="使用规则"
        aria-expanded={expandTip}
        hitSlop={12}
        onPress={() => (isSimple ? showCouponInstruction(instructions) : setExpandTip(!expandTip))}
      >
        <ImagePlus
          src={getImageUrlByGlobal(expandTip ? 'icon_circle_arrow_up.png' : 'icon_circle_arrow_down.png')}
          style={look.toggle}
        />
      </Pressable>
      {!!group.quantity && <Text style={look.quantity}>{`${group.quantity} 张`}</Text>}
    </View>
  )

  return (
    <View>
      <View style={look.card}>
        <PreviewCoupon coupon={toCard(group)} renderExtra={renderController} />
      </View>
      {(expandTip || hasRows(group, use.orderStatus)) && (
        <View style={look.panel}>
          {expandTip && (
            <View style={look.tip}>
              <OperatorText content={instructions} />
              <View style={look.line}>
                <View style={look.dashes} />
              </View>
            </View>
          )}
          <CouponRows group={group} {...use} />
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  card: { zIndex: 1 },
  controller: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 8 },
  validity: { flexShrink: 1, fontSize: 22, color: '#666666' },
  toggle: { width: 32, height: 32 },
  quantity: {
    flexShrink: 0,
    marginLeft: 'auto',
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: 22,
    color: '#333333',
    backgroundColor: 'rgba(0, 0, 0, 0.05)',
  },
  panel: {
    marginTop: -16,
    paddingTop: 24,
    paddingBottom: 8,
    paddingHorizontal: 24,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: 'rgba(246, 246, 246, 0.6)',
  },
  tip: { gap: 16, paddingTop: 16 },
  // Phones cannot dash a single border: this shows the top of a dashed box.
  line: { height: 1, overflow: 'hidden' },
  dashes: { height: 8, borderWidth: 1, borderStyle: 'dashed', borderColor: '#e3e3e3' },
})
