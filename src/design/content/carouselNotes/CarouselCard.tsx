import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { scaled, useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import type { CarouselCardSettings, CarouselNoteItem } from './carousel'

interface Props {
  item: CarouselNoteItem
  card: CarouselCardSettings
  /** The picture fills the card, and the title lies over it. */
  isPictureLayout: boolean
  onPress: () => void
}

const ARCH = 160

function cornersOf(borderRadius: number | undefined, cardWidth: number): ViewStyle {
  if (borderRadius !== ARCH) return { borderRadius: borderRadius === 16 ? 8 : borderRadius }
  // More than half the width would make the browser shrink the lower corners too.
  const top = Math.min(ARCH, cardWidth / 2)
  return { borderRadius: 8, borderTopLeftRadius: top, borderTopRightRadius: top }
}

export function CarouselCard({ item, card, isPictureLayout, onPress }: Props) {
  const look = useLook()
  const { border = 'none', borderRadius, ...others } = card.style ?? {}
  const corners = cornersOf(borderRadius, scaled(320, useWindow().width))
  const belowArch = isPictureLayout ? look.playAboveBand : look.playAtFoot
  return (
    <Pressable
      role="link"
      aria-label={item.title || '查看详情'}
      style={[look.card, others, corners, border !== 'none' && { borderWidth: StyleSheet.hairlineWidth }]}
      onPress={onPress}
    >
      <View style={[look.picture, isPictureLayout && look.wholePicture]}>
        <BackgroundImage src={item.picture || item.coverUrl || item.pictureUrl || undefined} />
        {item.contentType === 'VIDEO' && (
          <ImagePlus
            src={getImageUrlByGlobal('content/icon_palyer.png')}
            alt="视频"
            style={[look.play, borderRadius === ARCH ? belowArch : look.playAtTop]}
          />
        )}
      </View>
      {isPictureLayout ? (
        <LinearGradient colors={['transparent', '#000']} style={look.band}>
          <Text numberOfLines={2} style={[look.title, look.titleInBand, card.title?.style]}>
            {item.title}
          </Text>
        </LinearGradient>
      ) : (
        <Text numberOfLines={2} style={[look.title, look.titleBelow, card.title?.style]}>
          {item.title}
        </Text>
      )}
    </Pressable>
  )
}

const useLook = createLook({
  card: {
    width: 320,
    height: 520,
    marginRight: 24,
    borderColor: '#ccc',
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  picture: { height: 380, backgroundColor: '#f2f2f2' },
  wholePicture: { height: '100%' },
  play: { position: 'absolute', right: 14, width: 36, height: 36 },
  playAtTop: { top: 14 },
  playAtFoot: { bottom: 14 },
  playAboveBand: { bottom: 154 },
  title: { fontSize: 32, lineHeight: 48, fontWeight: 500, color: '#000', textAlign: 'center' },
  titleBelow: { marginTop: 24, marginHorizontal: 20 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 140,
    paddingHorizontal: 20,
    justifyContent: 'center',
  },
  titleInBand: { color: '#fff' },
})
