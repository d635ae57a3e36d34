import { Text, View } from 'react-native'

import { InvoiceStatus } from '@/common/enums/invoice'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { InvoicedOrder } from '@/services/invoices/invoice'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal, isSetThemeMode } from '@/store/theme'

import { getSteps } from './detailRules'

export function StepBar({ status, order }: { status: InvoiceStatus; order?: InvoicedOrder }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const litColor = useStore(isSetThemeMode) ? primary : '#007046'
  const steps = getSteps(status, order)
  return (
    <View style={look.bar}>
      {steps.map(({ name, isLit }, index) => {
        const paint = { backgroundColor: isLit ? litColor : '#e3e3e3' }
        return (
          <View key={name} style={look.step}>
            <View style={look.track}>
              <View style={[look.connector, index > 0 && paint]} />
              <View style={[look.circle, paint]}>
                <ImagePlus
                  src={getImageUrlByGlobal(isLit ? 'icon_invoice_checked.png' : 'icon_invoice_unchecked.png')}
                  style={look.icon}
                />
              </View>
              <View style={[look.connector, index < steps.length - 1 && paint]} />
            </View>
            <Text style={[look.name, !isLit && look.unlit]}>{name}</Text>
          </View>
        )
      })}
    </View>
  )
}

const useLook = createLook({
  bar: { flexDirection: 'row', justifyContent: 'center', marginTop: 8 },
  step: { width: 224, gap: 12 },
  track: { flexDirection: 'row', alignItems: 'center' },
  connector: { flex: 1, height: 4 },
  circle: { padding: 8, borderRadius: 20 },
  icon: { width: 24, height: 24 },
  name: { fontSize: 24, color: '#000', textAlign: 'center' },
  unlit: { color: '#999' },
})
