import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

export enum MemberCardLevelDiscountTagSize {
  Small = 'small',
  Medium = 'medium',
  Big = 'big',
}

interface Props {
  cardName?: string
  /** What the member gets: a price, or a word. */
  cardDiscountName?: string | number
  /** The second part is a price. */
  showPrefix?: boolean
  hideRight?: boolean
  size?: MemberCardLevelDiscountTagSize
  cardNameBackgroundColor?: string | null
  cardNameWordColor?: string | null
  memberDiscountBackgroundColor?: string | null
  memberDiscountWordColor?: string | null
}

/** What the member's card level is worth on a product. */
export function MemberCardLevelDiscountTag({
  cardName,
  cardDiscountName,
  showPrefix,
  hideRight,
  size = MemberCardLevelDiscountTagSize.Medium,
  cardNameBackgroundColor,
  cardNameWordColor,
  memberDiscountBackgroundColor,
  memberDiscountWordColor,
}: Props) {
  const look = useLook()
  const isSmall = size === MemberCardLevelDiscountTagSize.Small
  const discountColor = memberDiscountWordColor ? { color: memberDiscountWordColor } : undefined
  return (
    <View
      style={[
        look.tag,
        isSmall && look.smallTag,
        cardNameBackgroundColor ? { backgroundColor: cardNameBackgroundColor } : undefined,
      ]}
    >
      <Text
        numberOfLines={1}
        style={[
          look.left,
          isSmall && look.smallLeft,
          cardNameWordColor ? { color: cardNameWordColor } : undefined,
        ]}
      >
        {cardName}
      </Text>
      {!hideRight && (
        <View
          style={[
            look.right,
            isSmall && look.smallRight,
            memberDiscountBackgroundColor ? { backgroundColor: memberDiscountBackgroundColor } : undefined,
          ]}
        >
          {showPrefix && <Text style={[look.prefix, discountColor]}>￥</Text>}
          <Text style={[look.discount, isSmall && look.smallDiscount, discountColor]}>
            {cardDiscountName}
          </Text>
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  tag: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    borderRadius: 4,
    borderTopRightRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: '#000132',
  },
  smallTag: { height: 24 },
  left: { paddingHorizontal: 12, fontSize: 20, lineHeight: 24, fontWeight: 500, color: '#e7cca7' },
  smallLeft: { paddingHorizontal: 4, fontSize: 18 },
  right: {
    flexDirection: 'row',
    alignItems: 'center',
    height: '101%',
    marginRight: -2,
    paddingHorizontal: 10,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    borderBottomLeftRadius: 9,
    backgroundColor: '#f5dfc0',
  },
  smallRight: { paddingHorizontal: 4, borderBottomLeftRadius: 6 },
  discount: { fontSize: 20, lineHeight: 24, fontWeight: 500, color: '#000132' },
  smallDiscount: { fontSize: 18 },
  prefix: { fontSize: 18, lineHeight: 24, fontWeight: 400, color: '#000132' },
})
