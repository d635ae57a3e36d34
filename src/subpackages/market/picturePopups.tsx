import { View } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { ImagePlus } from '@/components/pictures/ImagePlus'

interface Props {
  isOpened: boolean
  picUrl?: string | null
  onClose: () => void
  /** A tap on the picture. */
  onToMore?: () => void
}

/** Lengths are design pixels. */
interface Shape {
  label: string
  width: number
  height: number
  /** Between the picture and the close button. */
  gap: number
}

/** What a `PicturePopup` leaves above its close button. */
const USUAL_GAP = 48

const picturePopup = ({ label, width, height, gap }: Shape) =>
  function CampaignPicturePopup({ isOpened, picUrl, onClose, onToMore }: Props) {
    const size = { width: getPx(width), height: getPx(height) }
    return (
      <OverlayPopup isOpened={isOpened} overlayStyle="model" actionSheetTitle={label} onClose={onClose}>
        <PicturePopup closePicture="icon_popup_close.png" onClose={onClose}>
          <View style={[size, { marginBottom: getPx(gap) - getPx(USUAL_GAP) }]}>
            {!!picUrl && (
              <ImagePlus src={picUrl} alt={label} mode="aspectFit" style={size} onClick={onToMore} />
            )}
          </View>
        </PicturePopup>
      </OverlayPopup>
    )
  }

export const RulePopup = picturePopup({ label: '活动规则', width: 680, height: 960, gap: 32 })
export const PrizePopup = picturePopup({ label: '奖品', width: 440, height: 440, gap: 32 })
export const MoreRulePopup = picturePopup({ label: '更多规则', width: 680, height: 960, gap: 48 })
