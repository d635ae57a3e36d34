import { Text, View } from 'react-native'

import { ActivityTagCode } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { MemberCardLevelDiscount } from '@/store/records/goods'

import { MemberCardLevelDiscountTag } from '../member/MemberCardLevelDiscountTag'
import type { getShownTags } from './search/getEstimateInfo'

interface Props {
  tags: ReturnType<typeof getShownTags>
  /** What the member's card takes off: it stands before the others. */
  cardDiscount?: MemberCardLevelDiscount | null
}

/** The tags of goods in a list. */
export function GoodsTags({ tags, cardDiscount }: Props) {
  const look = useLook()
  const { accent: color } = useThemeTones()
  if (tags.length === 0 && !cardDiscount) return null
  return (
    <View style={look.tags}>
      {cardDiscount && (
        <MemberCardLevelDiscountTag
          {...cardDiscount}
          cardName={cardDiscount.memberCardLevelName ?? ''}
          cardDiscountName={`${cardDiscount.discount ?? ''}折`}
          hideRight={!cardDiscount.discount}
        />
      )}
      {drawRows(tags, ({ code, description }, index) => (
        <Text
          key={index}
          numberOfLines={1}
          style={[
            look.tag,
            { color, borderColor: color },
            code === ActivityTagCode.TimeLimit && { color: '#fff', backgroundColor: color },
          ]}
        >
          {description}
        </Text>
      ))}
    </View>
  )
}

const useLook = createLook({
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 20,
    lineHeight: 30,
  },
})
