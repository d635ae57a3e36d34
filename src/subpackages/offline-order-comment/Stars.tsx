import { Pressable, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** What is being scored. */
  label: string
  score?: number
  size?: 'large' | 'small'
  /** Is given the number of stars. Without it they are only looked at. */
  onGrade?: (score: number) => void
}

export function Stars({ label, score = 0, size = 'large', onGrade }: Props) {
  const look = useLook()
  return (
    <View
      role={onGrade ? 'radiogroup' : 'img'}
      aria-label={onGrade ? label : `${label}${score}星`}
      style={look.stars}
    >
      {[1, 2, 3, 4, 5].map((star) => {
        const file = star <= score ? 'offline-order-comment/start.png' : 'offline-order-comment/un-start.png'
        const picture = (
          <Image key={star} source={getImageUrlByGlobal(file)} accessibilityLabel="" style={look[size]} />
        )
        if (!onGrade) return picture
        return (
          <Pressable
            key={star}
            role="radio"
            aria-label={`${label}${star}星`}
            aria-checked={star === score}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => onGrade(star)}
          >
            {picture}
          </Pressable>
        )
      })}
    </View>
  )
}

const useLook = createLook({
  stars: { flexDirection: 'row', gap: 10 },
  large: { width: 50, height: 50 },
  small: { width: 30, height: 30 },
})
