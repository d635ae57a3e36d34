import { createLook } from '@/components/look'
import { Player } from '@/components/video/Player'
import { getImageUrlByGlobal } from '@/store/theme'

import { Backdrop } from './Backdrop'

interface Props {
  src: string
  cover?: string
  isCurrent: boolean
}

export function FeedFlowProductVideo({ src, cover, isCurrent }: Props) {
  const look = useLook()
  return (
    <>
      <Backdrop picture={cover} blurRadius={8} />
      <Player
        src={src}
        active={isCurrent}
        muted={!isCurrent}
        playPicture={getImageUrlByGlobal('content/icon_palyer.png')}
        style={look.player}
      />
    </>
  )
}

const useLook = createLook({ player: { flex: 1, marginBottom: 296 } })
