import { useState } from 'react'
import { Text, View } from 'react-native'

import { QRCode } from '@/components/codes/QRCode'
import { Button } from '@/components/inputs/Button'
import { createLook } from '@/components/look'
import { PosterPicture } from '@/components/poster/Poster'
import { PosterPopup } from '@/components/poster/PosterPopup'
import { navigateTo } from '@/platform/navigation/router'
import { showToast } from '@/platform/overlays/toast'

import { goodsFrom } from '../lists/samples'
import { Section } from '../Section'

const goods = goodsFrom(2, 1)[0]!

export function SamplePoster() {
  const look = useLook()
  const [visible, setVisible] = useState(false)
  return (
    <Section title="海报与视频">
      <Button onClick={() => setVisible(true)}>生成海报</Button>
      <Button onClick={() => void navigateTo({ url: '/subpackages/kit/feed/index' })}>视频流</Button>
      <PosterPopup
        visible={visible}
        onClose={() => setVisible(false)}
        onShare={() => showToast({ title: '分享成功' })}
      >
        <PosterPicture src={goods.picture} style={look.picture} />
        <View style={look.foot}>
          <View style={look.texts}>
            <Text style={look.name}>{goods.name}</Text>
            <Text style={look.line}>{goods.line}</Text>
          </View>
          <QRCode value="POSTER-0001" size={144} />
        </View>
      </PosterPopup>
    </Section>
  )
}

const useLook = createLook({
  picture: { width: 560, height: 560 },
  foot: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 24, padding: 32 },
  texts: { flex: 1, gap: 12 },
  name: { fontSize: 32, fontWeight: 600, color: '#111' },
  line: { fontSize: 24, lineHeight: 34, color: '#666' },
})
