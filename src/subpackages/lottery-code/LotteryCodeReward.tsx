import { Pressable, StyleSheet, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  name?: string | null
  picture?: string | null
  onShare: () => unknown
}

export function LotteryCodeReward({ name, picture, onShare }: Props) {
  const look = useLook()
  return (
    <View style={look.block}>
      <View style={look.picture}>
        <Cover src={picture} style={StyleSheet.absoluteFill} />
        <Pressable role="button" aria-label="分享" style={look.share} onPress={() => void onShare()}>
          <ImagePlus src={getImageUrlByGlobal('lottery-code/share.png')} style={look.icon} />
        </Pressable>
      </View>
      <Text role="heading" numberOfLines={2} style={look.name}>
        {name}
      </Text>
      <View style={look.divider} />
    </View>
  )
}

const useLook = createLook({
  block: { backgroundColor: '#fff' },
  picture: { aspectRatio: 1, alignItems: 'flex-end' },
  share: {
    margin: 32,
    width: 72,
    height: 72,
    borderRadius: 36,
    borderWidth: 1,
    borderColor: '#e3e3e3',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  icon: { width: 40, height: 40 },
  name: {
    marginHorizontal: 32,
    marginVertical: 28,
    fontSize: 34,
    lineHeight: 48,
    fontWeight: 500,
    color: '#333',
  },
  divider: { marginHorizontal: 32, borderTopWidth: 1, borderTopColor: '#e3e3e3' },
})
