import { Text, View } from 'react-native'

import { RewardType } from '@/common/enums/campaign'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import type { LotteryDrawResult } from '@/services/games/lottery'

interface Props {
  isOpened: boolean
  reward?: LotteryDrawResult
  /** Lies behind the words. */
  rewardPicture: string
  onClose: () => void
}

export function PrizePopup({ isOpened, reward, rewardPicture, onClose }: Props) {
  const look = useLook()
  const color = rewardPicture ? '#b8372b' : '#fff'
  return (
    <OverlayPopup isOpened={isOpened} overlayStyle="model" actionSheetTitle="翻牌结果" onClose={onClose}>
      {reward && (
        <PicturePopup closePicture="icon_popup_close.png" onClose={onClose}>
          <View style={look.box}>
            <BackgroundImage src={rewardPicture} resizeMode="contain" />
            <Text role="heading" style={[look.title, { color }]}>
              {reward.rewardType === RewardType.None ? '感谢您的参与' : '恭喜您获得'}
            </Text>
            <View style={look.prize}>
              <Text numberOfLines={2} style={[look.name, { color }]}>
                {reward.name}
              </Text>
            </View>
          </View>
        </PicturePopup>
      )}
    </OverlayPopup>
  )
}

const useLook = createLook({
  // The close button, which keeps 48 above itself, reaches 132 up into the picture.
  box: { width: 750, height: 815, marginBottom: -180, paddingTop: 349, alignItems: 'center' },
  title: { fontSize: 32, lineHeight: 44, fontWeight: 500 },
  prize: { width: 330, height: 108, marginTop: 24, justifyContent: 'center' },
  name: { fontSize: 36, fontWeight: 700, textAlign: 'center' },
})
