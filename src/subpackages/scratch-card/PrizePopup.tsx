import { Pressable, Text, View } from 'react-native'

import { RewardType } from '@/common/enums/campaign'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { LotteryDrawResult } from '@/services/games/lottery'

interface Props {
  isOpened: boolean
  reward?: LotteryDrawResult
  /** Lies behind everything. */
  rewardPicture: string
  canReadAgain: boolean
  onClose: () => void
  onRedrawAgain: () => void
}

export function PrizePopup({ isOpened, reward, rewardPicture, canReadAgain, onClose, onRedrawAgain }: Props) {
  const look = useLook()
  const isWon = !!reward?.rewardType && reward.rewardType !== RewardType.None
  const title = isWon ? '恭喜您中奖啦' : '很遗憾，没有中奖'
  const picture = reward?.picture?.url
  return (
    <Modal
      visible={isOpened}
      animation="scale"
      maskBgColor="rgba(0, 0, 0, 0.7)"
      label={title}
      onBack={onClose}
    >
      <View style={look.content}>
        <BackgroundImage src={rewardPicture} resizeMode="stretch" />
        <Text role="heading" style={look.title}>
          {title}
        </Text>
        <View style={look.pictureArea}>
          {!!picture && <ImagePlus src={picture} mode="aspectFit" style={look.picture} />}
        </View>
        <Text numberOfLines={2} style={look.reward}>
          {reward?.name}
        </Text>
        <Text numberOfLines={2} style={look.tip}>
          {reward?.tip}
        </Text>
        <View style={look.buttons}>
          <Pressable role="button" style={[look.button, !canReadAgain && look.primary]} onPress={onClose}>
            <Text style={[look.label, !canReadAgain && look.primaryLabel]}>
              {isWon ? '开心收下' : '我知道了'}
            </Text>
          </Pressable>
          {canReadAgain && (
            <Pressable role="button" style={[look.button, look.primary]} onPress={onRedrawAgain}>
              <Text style={[look.label, look.primaryLabel]}>再来一次</Text>
            </Pressable>
          )}
        </View>
      </View>
    </Modal>
  )
}

const RED = '#e5493d'

const useLook = createLook({
  content: { width: 638, minHeight: 832, paddingTop: 56, paddingBottom: 80, alignItems: 'center' },
  title: { fontSize: 44, lineHeight: 64, fontWeight: 700, color: '#fff' },
  pictureArea: { width: 496, height: 240, marginTop: 88, alignItems: 'center' },
  picture: { width: 240, height: 240 },
  reward: { width: 496, marginTop: 24, fontSize: 34, fontWeight: 700, textAlign: 'center', color: '#333' },
  tip: { width: 496, marginTop: 12, fontSize: 24, textAlign: 'center', color: RED },
  buttons: { marginTop: 'auto', gap: 32, flexDirection: 'row' },
  button: {
    minWidth: 232,
    paddingHorizontal: 10,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 40,
    borderColor: RED,
  },
  primary: { backgroundColor: RED },
  label: { fontSize: 30, fontWeight: 500, color: RED },
  primaryLabel: { color: '#fff' },
})
