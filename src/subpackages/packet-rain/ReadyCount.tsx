import { useState } from 'react'
import { View } from 'react-native'

import { useDeadline } from '@/components/hooks/useDeadline'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

const pictures = ['packet-rain/count-1.png', 'packet-rain/count-2.png', 'packet-rain/count-3.png']

/** Three, two, one. The pictures lie on each other from the start, so that none has to load in its second. */
export function ReadyCount({ onEnd }: { onEnd: () => void }) {
  const look = useLook()
  const [startsAt] = useState(() => Date.now() + pictures.length * 1000)
  const readyTime = useDeadline(startsAt, onEnd) / 1000
  return (
    <View style={look.ready}>
      <ImagePlus
        src={getImageUrlByGlobal('packet-rain/ready-title.png')}
        alt="红包雨即将开始"
        style={look.title}
      />
      <View accessible role="timer" aria-label={`倒计时 ${readyTime}`} style={look.count}>
        {pictures.map((picture, index) => (
          <ImagePlus
            key={picture}
            src={getImageUrlByGlobal(picture)}
            style={[look.number, index + 1 === readyTime && look.shown]}
          />
        ))}
      </View>
    </View>
  )
}

const useLook = createLook({
  ready: { flex: 1, gap: 56, alignItems: 'center', justifyContent: 'center' },
  title: { width: 560, height: 160 },
  count: { width: 240, height: 240 },
  number: { position: 'absolute', width: 240, height: 240, opacity: 0 },
  shown: { opacity: 1, transform: [{ scale: 1.2 }] },
})
