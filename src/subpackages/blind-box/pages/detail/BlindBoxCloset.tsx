import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { BlindBoxActivityRecord } from '@/services/games/drawGame'
import { getImageUrlByGlobal } from '@/store/theme'

const boxes = [1, 2, 3, 4, 5, 6, 7, 8, 9]

/** One target for a tap: the server draws, whichever box was meant. */
export function BlindBoxCloset({
  activity,
  onClick,
}: {
  activity: BlindBoxActivityRecord
  onClick: () => void
}) {
  const look = useLook()
  const { introductionPictureUrl: banner, coverPictureUrl } = activity.blindBoxActivity?.pageShow ?? {}
  const picture = activity.salesStatus ? coverPictureUrl : getImageUrlByGlobal('blind-box-sellout.png')
  return (
    <View style={look.closet}>
      {!!banner && <ImagePlus src={banner} mode="widthFix" style={look.banner} />}
      <Pressable role="button" aria-label="选一个盲盒" style={look.grid} onPress={onClick}>
        {boxes.map((number) => (
          <View key={number} style={look.box}>
            <Cover src={picture} mode="aspectFill" style={look.layer} />
            <ImagePlus src={getImageUrlByGlobal('blind-box-cover.png')} style={look.layer} />
            {!!activity.salesStatus && <Text style={look.badge}>{number}</Text>}
          </View>
        ))}
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  closet: { width: 660, alignSelf: 'center', borderRadius: 32, overflow: 'hidden', backgroundColor: '#fff' },
  banner: { width: 660 },
  grid: { paddingVertical: 24, gap: 16, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  box: { width: 192, height: 192, borderRadius: 16, overflow: 'hidden', backgroundColor: '#f6f6f6' },
  layer: { position: 'absolute', width: 192, height: 192 },
  badge: {
    width: 40,
    borderBottomRightRadius: 16,
    fontSize: 24,
    lineHeight: 40,
    textAlign: 'center',
    color: '#fff',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
})
