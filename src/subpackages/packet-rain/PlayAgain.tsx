import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

/** After a play, in its place. */
export function PlayAgain({ hasWon, onAgain }: { hasWon: boolean; onAgain: () => void }) {
  const look = useLook()
  return (
    <View style={look.place}>
      {!hasWon && <Text style={look.text}>这次没有抽到奖品{'\n'}接住两个红包就能抽奖</Text>}
      <ImagePlus
        src={getImageUrlByGlobal('packet-rain/again.png')}
        alt="再来一次"
        style={look.again}
        onClick={onAgain}
      />
    </View>
  )
}

const useLook = createLook({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 48 },
  text: { fontSize: 34, lineHeight: 56, fontWeight: 700, textAlign: 'center', color: '#fff3d0' },
  again: { width: 380, height: 92 },
})
