import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import type { ProductReview } from '@/services/goods/review'

import { SCORES, Star } from './Star'

/** Who wrote a review, and the stars that they gave. */
export function CommentProfile({
  userName,
  userPic,
  score,
}: Pick<ProductReview, 'userName' | 'userPic' | 'score'>) {
  const look = useLook()
  const stars = score ?? 0
  return (
    <View style={look.profile}>
      <Avatar src={userPic ?? undefined} size="mini" />
      <View style={look.texts}>
        <Text numberOfLines={1} style={look.name}>
          {userName || '匿名用户'}
        </Text>
        <View role="img" aria-label={`${stars}星`} style={look.stars}>
          {SCORES.map((star) => (
            <Star key={star} isLit={stars >= star} style={look.star} />
          ))}
        </View>
      </View>
    </View>
  )
}

const useLook = createLook({
  profile: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flexShrink: 1, gap: 4 },
  name: { fontSize: 26, lineHeight: 36, color: '#111' },
  stars: { flexDirection: 'row', gap: 4 },
  star: { width: 24, height: 24 },
})
