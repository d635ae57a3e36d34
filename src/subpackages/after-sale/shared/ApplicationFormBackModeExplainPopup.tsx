import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'

/** How the money goes back, or the goods. Each is the title of its sheet. */
export enum BackMode {
  Original = '原支付方式返还',
  Express = '商品返还方式',
}

const explanations = {
  [BackMode.Original]: ['如为现金支付,审核通过后客服人员会与您联系', '您可以在“售后/退款”中查看详细说明'],
  [BackMode.Express]: [
    '商品可通过快递方式寄回，寄回地址将在售后单审核通过后在“售后/退款”中查询。',
    '顾客也可选择将商品直接送回至门店。',
  ],
}

interface Props {
  mode: BackMode
  visible: boolean
  onClose: () => void
}

export function ApplicationFormBackModeExplainPopup({ mode, visible, onClose }: Props) {
  const look = useLook()
  return (
    <BottomSheet title={mode} visible={visible} enableThemeBackground onLeave={onClose}>
      <View style={look.body}>
        {explanations[mode].map((text) => (
          <Text key={text} style={look.paragraph}>
            {text}
          </Text>
        ))}
      </View>
    </BottomSheet>
  )
}

const useLook = createLook({
  body: { minHeight: 500, paddingLeft: 56, paddingRight: 30 },
  paragraph: { fontSize: 28, lineHeight: 60, color: '#000' },
})
