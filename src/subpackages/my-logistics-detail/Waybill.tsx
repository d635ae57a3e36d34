import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Fact } from '@/components/texts/Fact'
import { CopyButton } from '@/features/orders/CopyButton'
import { showToast } from '@/platform/overlays/toast'
import type { Logistics } from '@/services/orders/order'
import { getImageUrlByGlobal } from '@/store/theme'

/** How a parcel stands, who carries it, and where to. */
export function Waybill({ storageStatusName, expressCompany, expressNo, receiveAddress }: Logistics) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <View style={look.waybill}>
      <Fact label="物流状态" valueStyle={{ color }}>
        {storageStatusName || '暂无物流信息'}
      </Fact>
      {!!expressNo && (
        <Fact
          label="快递公司"
          control={
            <CopyButton
              text={expressNo}
              onCopied={() => showToast({ title: '已复制到剪贴板', duration: 2000 })}
            />
          }
        >
          {[expressCompany, expressNo].filter(Boolean).join(' ')}
        </Fact>
      )}
      {!!receiveAddress && (
        <View style={look.row}>
          <ImagePlus src={getImageUrlByGlobal('icon_loction.png')} style={look.icon} />
          <Text style={look.value}>{receiveAddress}</Text>
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  waybill: { gap: 20, padding: 32, borderBottomWidth: 20, borderBottomColor: '#f6f6f6' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  value: { flex: 1, fontSize: 26, color: '#000' },
  icon: { width: 32, height: 32 },
})
