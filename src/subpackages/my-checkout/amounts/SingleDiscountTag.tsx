import { View } from 'react-native'

import { createLook } from '@/components/look'
import {
  MemberCardLevelDiscountTag,
  MemberCardLevelDiscountTagSize,
} from '@/features/member/MemberCardLevelDiscountTag'
import type { CardLevelTag } from '@/store/records/goods'

/** The name of a card level, on a tag with a small tail at its lower left. */
export function SingleDiscountTag({ level }: { level: CardLevelTag }) {
  const look = useLook()
  const backgroundColor = level.cardNameBackgroundColor ?? '#000132'
  return (
    <View style={look.tag}>
      <View style={[look.tail, { backgroundColor }]}>
        <View style={look.notch} />
      </View>
      <MemberCardLevelDiscountTag
        hideRight
        size={MemberCardLevelDiscountTagSize.Small}
        cardName={level.memberCardLevelName ?? undefined}
        cardNameBackgroundColor={backgroundColor}
        cardNameWordColor={level.cardNameWordColor ?? undefined}
      />
    </View>
  )
}

const useLook = createLook({
  tag: { paddingLeft: 6 },
  tail: { position: 'absolute', left: 0, bottom: 0, width: 12, height: 12 },
  notch: { width: 6, height: 12, borderBottomRightRadius: 6, backgroundColor: '#fff' },
})
