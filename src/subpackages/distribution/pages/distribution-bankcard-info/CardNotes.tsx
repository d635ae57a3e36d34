import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'

const TITLE = '银行卡填写说明'

const points = [
  '请填写本人名下的储蓄卡，持卡人须与签约人一致。',
  '银行卡号为16、17或19位数字，请勿输入空格。',
  '所属银行请填写银行全称，信息有误可能导致提现失败。',
]

/** A link, and the sheet that it opens. */
export function CardNotes() {
  const look = useLook()
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <Pressable role="button" style={look.link} onPress={() => setOpen(true)}>
        <Text style={look.linkText}>{TITLE}</Text>
      </Pressable>
      <BottomSheet title={TITLE} visible={isOpen} onLeave={close}>
        <View style={look.points}>
          {points.map((point) => (
            <View key={point} style={look.point}>
              <View style={look.dot} />
              <Text style={look.text}>{point}</Text>
            </View>
          ))}
        </View>
      </BottomSheet>
    </>
  )
}

const useLook = createLook({
  link: { alignSelf: 'flex-start', paddingVertical: 24, paddingHorizontal: 32 },
  linkText: { fontSize: 24, color: '#666', textDecorationLine: 'underline' },
  points: { gap: 24, padding: 32, paddingBottom: 96 },
  point: { flexDirection: 'row', gap: 16 },
  dot: { width: 8, height: 8, marginTop: 18, borderRadius: 4, backgroundColor: '#000' },
  text: { flex: 1, fontSize: 28, lineHeight: 44, color: '#333' },
})
