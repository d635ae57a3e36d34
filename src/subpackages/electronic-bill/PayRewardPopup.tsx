import { useState } from 'react'
import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { Image } from '@/components/pictures/Image'
import { goPayAwardDetail, useRunningPayAward } from '@/features/receipts/payAwards'
import { getImageUrlByGlobal } from '@/store/theme'

/** Opens by itself, once in each mall, while an activity rewards payments. The mall's id is its `key`. */
export function PayRewardPopup() {
  const look = useLook()
  const award = useRunningPayAward()
  const [isClosed, setClosed] = useState(false)
  const close = () => setClosed(true)
  return (
    <OverlayPopup isOpened={Boolean(award) && !isClosed} overlayStyle="model" onClose={close}>
      <PicturePopup closePicture="icon_popup_close.png" onClose={close}>
        <View style={look.card}>
          <Image
            source={getImageUrlByGlobal('stored-value-card/icon_gift.png')}
            accessibilityLabel=""
            contentFit="contain"
            style={look.gift}
          />
          <Text style={look.tips}>支付有礼进行中～您有一份奖励待领取！</Text>
          <ThemeButton
            style={look.button}
            onPress={() => {
              close()
              if (award) void goPayAwardDetail(award)
            }}
          >
            查看活动
          </ThemeButton>
        </View>
      </PicturePopup>
    </OverlayPopup>
  )
}

const useLook = createLook({
  card: { width: 590, alignItems: 'center', gap: 36, padding: 40, borderRadius: 24, backgroundColor: '#fff' },
  gift: { width: 200, height: 200 },
  tips: { fontSize: 26, color: '#333', textAlign: 'center' },
  button: { alignSelf: 'stretch', minHeight: 80 },
})
