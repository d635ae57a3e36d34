import {
  MemberCardLevelDiscountTag,
  MemberCardLevelDiscountTagSize,
} from '@/features/member/MemberCardLevelDiscountTag'
import type { CardLevelTag } from '@/store/records/goods'

/** Marks an item that is cheaper because of the member's card. */
export const CardPriceTag = ({ level }: { level: CardLevelTag }) => (
  <MemberCardLevelDiscountTag
    size={MemberCardLevelDiscountTagSize.Small}
    cardName={level.memberCardLevelName ?? undefined}
    cardDiscountName="专享"
    cardNameBackgroundColor={level.cardNameBackgroundColor ?? undefined}
    cardNameWordColor={level.cardNameWordColor ?? undefined}
    memberDiscountBackgroundColor={level.memberDiscountBackgroundColor ?? undefined}
    memberDiscountWordColor={level.memberDiscountWordColor ?? undefined}
  />
)
