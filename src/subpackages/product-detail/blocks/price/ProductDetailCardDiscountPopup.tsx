/*
 * Explains a member card's discount in a sheet: first the condition for using it, then whether it
 * adds up with other promotions. The component keeps no state; visibility and closing are passed
 * straight through to BlockSheet.
 */
import { Text, View } from 'react-native'

import { ConsumeCondition } from '@/common/enums/coupon'
import { createLook } from '@/components/look'
import type { Amount } from '@/store/records/goods'

import { BlockSheet } from '../rows/BlockSheet'

interface Props {
  visible: boolean
  /**
   * Stands before 专享 in the title, so 金卡 gives 金卡专享.
   */
  cardLevelName: string
  conditionType?: ConsumeCondition
  conditionValue?: Amount | null
  /**
   * Undefined counts as false and yields the text that rules out combining.
   */
  isSupportMemberCardDiscountCombinePromotions?: boolean
  onClose: () => void
}

/**
 * Money with a value of 100 gives 满100元, and a null value is written as 0. For a type that is
 * neither NoCondition nor Money, or for none, the result is undefined and the caller leaves the
 * line out.
 */
function describeCondition({ conditionType, conditionValue }: Props) {
  if (conditionType === ConsumeCondition.NoCondition) return '【无限制】'
  return conditionType === ConsumeCondition.Money
    ? `金额【满${conditionValue ?? 0}元】，可享受会员卡折扣`
    : undefined
}

export function ProductDetailCardDiscountPopup(props: Props) {
  const look = useLook()
  const condition = describeCondition(props)
  return (
    <BlockSheet title={`${props.cardLevelName}专享`} visible={props.visible} onClose={props.onClose}>
      <View style={look.panel}>
        <Text style={look.title}>使用限制</Text>
        {condition && <Text style={look.text}>{condition}</Text>}
        <Text style={look.title}>会员卡折扣说明</Text>
        <Text style={look.text}>
          {props.isSupportMemberCardDiscountCombinePromotions
            ? '会员折扣价可与商品参与的其他促销优惠一起叠加使用'
            : '您购买此商品如果有其他促销优惠，将不会按会员卡折扣打折，会员卡折扣不与其他促销优惠活动同时进行'}
        </Text>
      </View>
    </BlockSheet>
  )
}

const useLook = createLook({
  panel: { paddingHorizontal: 32, paddingBottom: 124 },
  title: { fontSize: 28, lineHeight: 100, fontWeight: 500, color: '#111' },
  text: { paddingLeft: 24, fontSize: 26, lineHeight: 42, color: '#666' },
})
