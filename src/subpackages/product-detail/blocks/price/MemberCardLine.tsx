/*
 * Renders a pressable line with the member card's discount, followed by the sheet with its
 * conditions. Both are fed from the one discount record, so without it neither is rendered. The
 * open state belongs to the parent: a tap and the sheet's close only report the wish through the
 * callback.
 */
import { Pressable, Text } from 'react-native'

import { formatPrice } from '@/common/pure/prices'
import { createLook } from '@/components/look'
import { RowArrow } from '@/features/goods/RowArrow'
import { MemberCardLevelDiscountTag } from '@/features/member/MemberCardLevelDiscountTag'
import type { MemberCardLevelDiscount } from '@/store/records/goods'

import { ProductDetailCardDiscountPopup } from './ProductDetailCardDiscountPopup'

interface Props {
  discount?: MemberCardLevelDiscount | null
  /** The price stands elsewhere already. */
  hidePrice?: boolean
  /**
   * Only chooses the wording inside the sheet; undefined reads as false there.
   */
  combinesWithPromotions?: boolean
  /**
   * The sheet follows this value alone, so a parent that ignores onChangeOpen keeps it shut.
   */
  isOpen: boolean
  onChangeOpen: (isOpen: boolean) => void
}

/** What the member's card takes off the goods, with the sheet that explains it. */
export function MemberCardLine({ discount, hidePrice, combinesWithPromotions, isOpen, onChangeOpen }: Props) {
  const look = useLook()
  if (!discount) return null
  // The fallback keeps "undefined" out of the tag and out of the sheet's title. A level 金卡 with a
  // discount of 8.5 reads 金卡8.5折. A missing discounted price sets hideRight even if hidePrice is
  // not given.
  const level = discount.memberCardLevelName ?? ''
  return (
    <>
      <Pressable role="button" style={look.line} onPress={() => onChangeOpen(true)}>
        <MemberCardLevelDiscountTag
          {...discount}
          showPrefix
          hideRight={hidePrice || !discount.memberCardDiscountPrice}
          cardName={`${level}${discount.discount ?? ''}折`}
          cardDiscountName={formatPrice(discount.memberCardDiscountPrice ?? 0)}
        />
        <Text style={look.more}>会员折扣说明</Text>
        <RowArrow />
      </Pressable>
      <ProductDetailCardDiscountPopup
        visible={isOpen}
        cardLevelName={level}
        conditionType={discount.promotionCondition?.type}
        conditionValue={discount.promotionCondition?.value}
        isSupportMemberCardDiscountCombinePromotions={combinesWithPromotions}
        onClose={() => onChangeOpen(false)}
      />
    </>
  )
}

const useLook = createLook({
  line: { flexDirection: 'row', alignItems: 'center' },
  more: { marginLeft: 16, fontSize: 22, color: '#888' },
})
