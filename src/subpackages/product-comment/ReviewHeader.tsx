import { Text, View } from 'react-native'

import { dateFormat } from '@/common/pure/dates'
import { createLook } from '@/components/look'
import { CommentProfile } from '@/features/goods/reviews/CommentProfile'
import type { ProductReview } from '@/services/goods/review'

/** Who wrote a review, and when. */
export function ReviewHeader({
  review: { userName, userPic, score, time },
}: {
  review: Omit<ProductReview, 'id'>
}) {
  const look = useLook()
  return (
    <View style={look.header}>
      <CommentProfile userName={userName} userPic={userPic} score={score} />
      <Text style={look.date}>{dateFormat('YYYY.mm.dd', time)}</Text>
    </View>
  )
}

const useLook = createLook({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24 },
  date: { flexShrink: 0, fontSize: 24, color: '#999' },
})
