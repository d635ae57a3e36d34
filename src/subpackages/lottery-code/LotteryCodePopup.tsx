import { ScrollView, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { LotteryCode } from '@/services/campaigns/lotteryCode'
import { getImageUrlByGlobal } from '@/store/theme'

import type { Earning } from './sharing'

interface Props {
  isOpened: boolean
  currentCodes: LotteryCode[]
  earning: Earning
  onClose: () => void
  onShare: () => unknown
}

const shareLabels = { share: '立即分享，再获得 1 张抽奖码', help: '邀请好友助力，再获得 1 张抽奖码' }

/** The codes that the member has just got. */
export function LotteryCodePopup({ isOpened, currentCodes, earning, onClose, onShare }: Props) {
  const look = useLook()
  function share() {
    onClose()
    void onShare()
  }
  return (
    <OverlayPopup
      isOpened={isOpened && currentCodes.length > 0}
      overlayStyle="model"
      actionSheetTitle="参与成功"
      onClose={onClose}
    >
      <PicturePopup closePicture="lottery-code/close.png" onClose={onClose}>
        <View style={look.card}>
          <ImagePlus
            src={getImageUrlByGlobal('lottery-code/popup-top.png')}
            mode="widthFix"
            style={look.top}
          />
          <Text role="heading" style={look.title}>
            参与成功
          </Text>
          <Text style={look.count}>恭喜你获得{currentCodes.length}个抽奖码</Text>
          <ScrollView
            style={look.region}
            contentContainerStyle={[look.grid, currentCodes.length === 1 && look.single]}
          >
            {drawRows(currentCodes, ({ code }) => (
              <Text key={code} numberOfLines={1} style={look.code}>
                {code}
              </Text>
            ))}
          </ScrollView>
          {earning && (
            <ThemeButton style={look.button} onPress={share}>
              {shareLabels[earning]}
            </ThemeButton>
          )}
        </View>
      </PicturePopup>
    </OverlayPopup>
  )
}

const useLook = createLook({
  card: {
    width: 654,
    paddingHorizontal: 54,
    paddingVertical: 56,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  top: { position: 'absolute', top: 0, left: 0, width: 654, height: 240 },
  title: { fontSize: 44, lineHeight: 60, fontWeight: 700, textAlign: 'center', color: '#333' },
  count: {
    marginTop: 12,
    marginBottom: 48,
    fontSize: 28,
    lineHeight: 40,
    textAlign: 'center',
    color: '#666',
  },
  region: { flexGrow: 0, minHeight: 72, maxHeight: 248 },
  grid: { paddingLeft: 2, flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, columnGap: 18 },
  single: { justifyContent: 'center' },
  code: {
    width: 262,
    fontSize: 30,
    lineHeight: 72,
    fontWeight: 500,
    textAlign: 'center',
    color: '#333',
    backgroundColor: '#f6f6f6',
  },
  button: { marginTop: 48, height: 88, fontSize: 28 },
})
