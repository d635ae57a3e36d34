import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ClockBoxes } from '@/design/shared/ClockBoxes'
import { useStore } from '@/store/store'
import { getBackgroundImageByTheme, getImageUrlByGlobal } from '@/store/theme'

import { type OfferPeriod, type OfferWords, useCountDownInfo } from './countDownInfo'

export interface BannerPictures {
  classic: string
  /** Lies over the theme's background in the simplicity look. */
  title: string
}

interface Props {
  period: OfferPeriod
  words: OfferWords
  pictures: BannerPictures
}

/** Larger letters would run into the banner's title, which is a picture. */
const LARGEST = 1.2

/** The count-down along the lower edge of a large picture. */
export function OfferBanner({ period, words, pictures }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const themeBackground = useStore(getBackgroundImageByTheme)
  const time = useCountDownInfo(period, words)
  return (
    <View style={look.banner}>
      <BackgroundImage src={isSimple ? themeBackground : getImageUrlByGlobal(pictures.classic)} />
      {isSimple && (
        <ImagePlus src={getImageUrlByGlobal(pictures.title)} mode="aspectFit" style={look.title} />
      )}
      <View role="timer" style={look.time}>
        <Text maxFontSizeMultiplier={LARGEST} style={look.text}>
          {words.banner}
          {time.suffix}
        </Text>
        <Text maxFontSizeMultiplier={LARGEST} style={look.text}>
          {time.day}天
        </Text>
        <ClockBoxes time={time} fill={isSimple ? primary : '#fff'} digits={isSimple ? '#fff' : '#ff3b30'} />
      </View>
    </View>
  )
}

const useLook = createLook(
  {
    banner: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: 88,
      paddingHorizontal: 24,
      flexDirection: 'row',
      alignItems: 'center',
      backgroundColor: '#ff3b30',
    },
    title: { width: 180, height: 48 },
    time: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', columnGap: 10 },
    text: { fontSize: 24, color: '#fff' },
  },
  { banner: { backgroundColor: '#fff' }, text: { color: '#000' } },
)
