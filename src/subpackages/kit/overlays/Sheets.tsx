import { useState } from 'react'
import { Text, TextInput, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { Popup } from '@/components/overlays/Popup'
import { PopupItem } from '@/components/overlays/PopupItem'

import { Sample, Section } from '../Section'

const orders = ['综合排序', '销量优先', '价格从低到高', '价格从高到低']

/** The overlays that their owner opens and closes. */
export function Sheets() {
  const look = useLook()
  const [opened, setOpened] = useState('')
  const [text, setText] = useState('')
  const close = () => setOpened('')
  const opener = (name: string) => (
    <ThemeButton type="default" style={look.open} onPress={() => setOpened(name)}>
      {name}
    </ThemeButton>
  )
  return (
    <Section title="面板与弹层">
      <Sample title="由页面自己打开和关闭">
        {opener('底部面板')}
        {opener('操作面板')}
        {opener('居中卡片')}
        {opener('筛选')}
      </Sample>
      <BottomSheet title="收货备注" visible={opened === '底部面板'} onLeave={close}>
        <View style={look.content}>
          <TextInput
            aria-label="备注"
            placeholder="请输入备注"
            placeholderTextColor="#999"
            value={text}
            onChangeText={setText}
            style={look.field}
          />
          <Text style={look.text}>{`已输入 ${text.length} 个字`}</Text>
          <ThemeButton style={look.button} onPress={close}>
            完成
          </ThemeButton>
        </View>
      </BottomSheet>
      <OverlayPopup
        isOpened={opened === '操作面板'}
        overlayStyle="action-sheet"
        actionSheetTitle="活动规则"
        enableThemeBackground
        onClose={close}
        onOverlayClick={close}
      >
        <View style={look.content}>
          <Text style={look.text}>每位会员每天可参加一次，奖品数量有限，先到先得。</Text>
        </View>
      </OverlayPopup>
      <OverlayPopup
        isOpened={opened === '居中卡片'}
        overlayStyle="model"
        onClose={close}
        onOverlayClick={close}
      >
        <View style={look.card}>
          <Text style={look.text}>恭喜获得优惠券</Text>
        </View>
      </OverlayPopup>
      <OverlayPopup isOpened={opened === '筛选'} overlayStyle="right-filter" onOverlayClick={close}>
        <View style={look.content}>
          <Text style={look.text}>价格区间</Text>
        </View>
      </OverlayPopup>
    </Section>
  )
}

/** A popup that is part of its page. */
export function SortChoice() {
  const look = useLook()
  const [opened, setOpened] = useState(false)
  const [order, setOrder] = useState(0)
  return (
    <View style={look.list}>
      <ThemeButton type="text" style={look.sort} onPress={() => setOpened(!opened)}>
        {orders[order]}
      </ThemeButton>
      <Popup visible={opened} onClose={() => setOpened(false)}>
        {orders.map((name, index) => (
          <PopupItem
            key={name}
            index={index}
            active={index === order}
            onClick={() => {
              setOrder(index)
              setOpened(false)
            }}
          >
            {name}
          </PopupItem>
        ))}
      </Popup>
    </View>
  )
}

const useLook = createLook({
  open: { height: 72, width: 190 },
  content: { padding: 32, gap: 32, minHeight: 360 },
  field: { height: 88, padding: 24, fontSize: 28, borderRadius: 12, backgroundColor: '#f6f6f6' },
  button: { height: 80 },
  text: { fontSize: 28, lineHeight: 44 },
  card: { width: 560, padding: 60, borderRadius: 24, alignItems: 'center', backgroundColor: '#fff' },
  list: { height: 500, backgroundColor: '#fff', borderRadius: 24, overflow: 'hidden' },
  sort: { height: 88, borderWidth: 0 },
})
