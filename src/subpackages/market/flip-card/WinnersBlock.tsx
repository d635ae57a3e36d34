import { View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { useWinners } from '@/features/games/useWinners'
import { Winners } from '@/features/games/Winners'
import { getImageUrlByGlobal } from '@/store/theme'

import { Title } from './Title'

export function WinnersBlock({ winners }: { winners: ReturnType<typeof useWinners> }) {
  const look = useLook()
  return (
    <View>
      <Winners winners={winners} title={<Title>中奖名单</Title>} style={look.list} />
      <ImagePlus
        src={getImageUrlByGlobal('market/flip-card/flip-card-sawtooth.png')}
        mode="scaleToFill"
        style={look.sawtooth}
      />
    </View>
  )
}

const useLook = createLook({
  list: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#fff3e3' },
  sawtooth: { width: 686, height: 20, marginTop: -2 },
})
