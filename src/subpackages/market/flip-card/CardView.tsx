import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, Pressable, View } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  id: string
  index: number
  coverPicture?: string | null
  /** The card turns as soon as it has one. */
  rewardPicture?: string | null
  showHighlight: boolean
  onStartLottery: (id: string) => void
}

export function CardView({ id, index, coverPicture, rewardPicture, showHighlight, onStartLottery }: Props) {
  const look = useLook()
  const [flipAnimation] = useState(() => new Animated.Value(0))
  const isFlipped = !!rewardPicture

  useEffect(() => {
    if (!isFlipped) return undefined
    const turn = Animated.timing(flipAnimation, {
      toValue: 180,
      duration: 600,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: Platform.OS !== 'web',
    })
    turn.start()
    return () => turn.stop()
  }, [isFlipped, flipAnimation])

  const turning = (...outputRange: [from: string, to: string]) => ({
    transform: [
      { perspective: 1000 },
      { rotateY: flipAnimation.interpolate({ inputRange: [0, 180], outputRange }) },
    ],
  })

  return (
    <View style={showHighlight && look.raised}>
      <Pressable
        role="button"
        aria-label={`第${index + 1}张牌${isFlipped ? '，已翻开' : ''}`}
        disabled={isFlipped}
        style={({ pressed }) => [look.card, pressed && look.pressed]}
        onPress={() => onStartLottery(id)}
      >
        <Animated.View style={[look.side, !coverPicture && look.plainBack, turning('0deg', '180deg')]}>
          <BackgroundImage src={coverPicture ?? undefined} resizeMode="stretch" />
        </Animated.View>
        <Animated.View style={[look.side, turning('180deg', '360deg')]}>
          <BackgroundImage src={rewardPicture ?? undefined} resizeMode="stretch" />
        </Animated.View>
      </Pressable>
      {showHighlight && (
        <View style={look.halo}>
          <ImagePlus
            src={getImageUrlByGlobal('market/flip-card/showHighlight.png')}
            mode="aspectFit"
            style={look.light}
          />
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  raised: { zIndex: 5 },
  card: { width: 194, height: 232 },
  pressed: { opacity: 0.9 },
  side: { position: 'absolute', inset: 0, backfaceVisibility: 'hidden' },
  plainBack: { borderRadius: 16, backgroundColor: '#e5493d' },
  halo: { position: 'absolute', left: -278, top: -410, pointerEvents: 'none' },
  light: { width: 750, height: 1053 },
})
