import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Price } from '@/components/texts/Price'
import { showDialog } from '@/platform/overlays/dialog'
import { getImageUrlByGlobal } from '@/store/theme'

import { InvoicePopup } from '../../InvoicePopup'
import { getHeader } from './detailRules'
import type { InvoiceCase } from './loadInvoiceCase'

const explainAmount = () =>
  showDialog({
    title: '温馨提示',
    content: '您好！现展示的为订单预计开票金额， 最终金额以发票实际开具为准',
    confirmText: '确定',
    showCancel: false,
  })

export function InvoiceDetailHeader({ shown }: { shown: InvoiceCase }) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const touchArea = useTouchArea()
  const [isTipOpen, setTipOpen] = useState(false)
  const { icon, name, hint, amount, tip } = getHeader(shown)
  const color = isSimple ? '#000' : '#fff'
  const tipColor = isSimple ? primary : '#f3a83f'
  return (
    <>
      <View style={[look.header, !isSimple && { backgroundColor: primary }]}>
        {!!icon && (
          <View style={look.line}>
            <ImagePlus src={getImageUrlByGlobal(icon)} tintColor={color} style={look.icon} />
            <Text role="heading" style={[look.name, { color }]}>
              {name}
            </Text>
          </View>
        )}
        <View style={look.line}>
          <Text style={[look.amount, { color }]}>
            {hint}
            <Price amount={amount} />
          </Text>
          <Pressable role="button" aria-label="金额说明" {...touchArea} onPress={explainAmount}>
            <ImagePlus
              src={getImageUrlByGlobal('icon_invoice_question.png')}
              tintColor={color}
              style={look.question}
            />
          </Pressable>
        </View>
      </View>
      {tip && (
        <>
          <Pressable
            role="button"
            style={[look.line, look.tip, isSimple && { backgroundColor: hexToRgba(primary, 0.1) }]}
            onPress={() => setTipOpen(true)}
          >
            <ImagePlus
              src={getImageUrlByGlobal('icon_question.png')}
              tintColor={tipColor}
              style={look.question}
            />
            <Text numberOfLines={1} style={[look.tipText, { color: tipColor }]}>
              {tip.text}
            </Text>
          </Pressable>
          <InvoicePopup
            title={tip.title}
            description={tip.text}
            visible={isTipOpen}
            onClose={() => setTipOpen(false)}
          />
        </>
      )}
    </>
  )
}

const useLook = createLook({
  header: { gap: 16, paddingHorizontal: 32, paddingVertical: 44 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 44, height: 44 },
  name: { fontSize: 38, fontWeight: 600 },
  amount: { flexShrink: 1, fontSize: 26 },
  question: { width: 30, height: 30 },
  tip: { minHeight: 72, paddingHorizontal: 32, backgroundColor: '#fff8ef' },
  tipText: { flex: 1, fontSize: 24 },
})
