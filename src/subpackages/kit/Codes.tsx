import { View } from 'react-native'

import { BarCode } from '@/components/codes/BarCode'
import { QRCode } from '@/components/codes/QRCode'
import { createLook } from '@/components/look'

import { Sample, Section } from './Section'

/** More than the smallest symbol that callers ask for can hold. */
const longCode = '澜枫广场 自提码 20240501-0008-7F3A-91CE-55D2-4B60-A8E1-C3D7-0F42-9B'

export function Codes() {
  const look = useLook()
  return (
    <Section title="二维码与条形码">
      <Sample title="有效、已核销">
        <QRCode value={longCode} size={300} />
        <QRCode value="COUPON-8800123" size={300} foregroundColor="#7F7F7F" />
      </Sample>
      <View style={look.bar}>
        <BarCode value="M6900012345678" />
      </View>
    </Section>
  )
}

const useLook = createLook({ bar: { width: '100%' } })
