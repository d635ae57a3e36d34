import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { TabStrip } from '@/components/bars/TabStrip'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSimplicityTheme } from '@/store/theme'

export enum ParkingInvioceNavigatorType {
  PenddingBill = 'PenddingBill',
  Billed = 'Billed',
}

const navigationBarList = [
  { id: ParkingInvioceNavigatorType.PenddingBill, name: '待开票据' },
  { id: ParkingInvioceNavigatorType.Billed, name: '已开票据' },
]

interface Props {
  current: ParkingInvioceNavigatorType
  effectiveDaysLimit?: number | null
  onChange: (id: ParkingInvioceNavigatorType) => void
}

/** The two views, and how long an order can be invoiced. */
export function CouponsCenterNavigationBar({ current, effectiveDaysLimit, onChange }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const color = useStore(isSimplicityTheme) ? primary : '#f9a434'
  return (
    <>
      <TabStrip tabs={navigationBarList} chosen={current} color={primary} look={look} onChoose={onChange} />
      {!!effectiveDaysLimit && current === ParkingInvioceNavigatorType.PenddingBill && (
        <View style={[look.notice, { backgroundColor: hexToRgba(color, 0.05) }]}>
          <ImagePlus src={getImageUrlByGlobal('icon_question.png')} tintColor={color} style={look.icon} />
          <Text style={[look.noticeText, { color }]}>只可开具缴费后{effectiveDaysLimit}天内的订单发票</Text>
        </View>
      )}
    </>
  )
}

const useLook = createLook(
  {
    strip: { flexDirection: 'row', backgroundColor: '#fff' },
    tab: { flex: 1, height: 88, alignItems: 'center', justifyContent: 'center' },
    name: { fontSize: 28, color: '#666' },
    chosenName: { fontWeight: 500 },
    mark: { position: 'absolute', bottom: 6, width: 48, height: 6, borderRadius: 3 },
    notice: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 72, paddingHorizontal: 32 },
    icon: { width: 32, height: 32 },
    noticeText: { flex: 1, fontSize: 24 },
  },
  { strip: { backgroundColor: 'transparent' } },
)
