import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** "100积分" */
  text: string
  /** A picture that all themes share. */
  icon?: string
  /** It is all that was earned. */
  isLarge?: boolean
}

/** Points or the like that the member has earned, as a row among tickets. */
export function RewardAmount({ text, icon = 'event_point_icon.png', isLarge = false }: Props) {
  const look = useLook()
  return (
    <View style={[look.amount, isLarge && look.large]}>
      <BackgroundImage
        src={getImageUrlByGlobal(isLarge ? 'bigger_point_bg.png' : 'small_point_bg.png')}
        resizeMode="stretch"
      />
      <Image source={getImageUrlByGlobal(icon)} style={look.icon} />
      <Text style={[look.text, isLarge && look.largeText]}>{text}</Text>
    </View>
  )
}

const useLook = createLook({
  amount: {
    width: 478,
    height: 110,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
  },
  large: { height: 140 },
  icon: { width: 56, height: 56 },
  text: { fontSize: 32, color: '#ff3b30' },
  largeText: { fontSize: 44 },
})
