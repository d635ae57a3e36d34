import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import type { CarparkCheckoutPointDiscount } from '@/services/parking/carpark'

import { Accent } from './Accent'

interface Props {
  isOpened: boolean
  points: CarparkCheckoutPointDiscount
  onClose: () => void
}

export function ParkingFeeCheckoutPointsPopup({
  isOpened,
  points: { rulePoint, ruleAmount },
  onClose,
}: Props) {
  const look = useLook()
  return (
    <OverlayPopup
      isOpened={isOpened}
      overlayStyle="action-sheet"
      actionSheetTitle="积分抵扣规则"
      enableThemeBackground
      onClose={onClose}
      onOverlayClick={onClose}
    >
      <View style={look.panel}>
        <Text style={look.line}>
          使用积分数量为<Accent>{rulePoint}</Accent>的整数倍
        </Text>
        <Text style={look.line}>
          <Accent>{rulePoint}</Accent>积分抵<Accent>{ruleAmount}</Accent>元停车费
        </Text>
        <ThemeButton style={look.button} onPress={onClose}>
          我知道了
        </ThemeButton>
      </View>
    </OverlayPopup>
  )
}

const useLook = createLook({
  panel: { height: 460, gap: 12, padding: 32, paddingBottom: 56 },
  line: { fontSize: 28, lineHeight: 44, color: '#333' },
  button: { minHeight: 80, marginTop: 'auto' },
})
