import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { modal, ModalLevel } from '@/components/overlays/Modal'
import { Toast } from '@/components/overlays/Toast'
import { navigateTo, redirectTo } from '@/platform/navigation/router'

import { Sample, Section } from '../Section'

const self = '/subpackages/kit/overlays/index'

function Card({ title, close }: { title: string; close: () => void }) {
  const look = useLook()
  const later = (name: string, level: ModalLevel) =>
    modal({ content: (closeLater) => <Card title={name} close={closeLater} />, level })
  return (
    <View style={look.card}>
      <Text style={look.title}>{title}</Text>
      <ThemeButton type="default" style={look.button} onPress={() => later('营销弹窗', ModalLevel.Market)}>
        排队：营销
      </ThemeButton>
      <ThemeButton
        type="default"
        style={look.button}
        onPress={() => later('冻结提示', ModalLevel.AccountFreeze)}
      >
        排队：账户冻结
      </ThemeButton>
      <ThemeButton type="default" style={look.button} onPress={() => void navigateTo({ url: self })}>
        打开新页面
      </ThemeButton>
      <ThemeButton type="default" style={look.button} onPress={() => void redirectTo({ url: self })}>
        替换当前页面
      </ThemeButton>
      <ThemeButton style={look.button} onPress={close}>
        {`关闭${title}`}
      </ThemeButton>
    </View>
  )
}

/** The overlays that take turns. */
export function Queue() {
  const look = useLook()
  const show = (title: string, pageRelated: boolean) =>
    modal({ content: (close) => <Card title={title} close={close} />, pageRelated })
  return (
    <Section title="弹窗队列">
      <Sample title="一次只出现一个，级别高的先出现">
        <ThemeButton style={look.open} onPress={() => show('普通弹窗', false)}>
          普通弹窗
        </ThemeButton>
        <ThemeButton style={look.open} onPress={() => show('页面弹窗', true)}>
          页面弹窗
        </ThemeButton>
        <ThemeButton style={look.open} onPress={() => Toast.show('已加入购物车')}>
          轻提示
        </ThemeButton>
      </Sample>
    </Section>
  )
}

const useLook = createLook({
  card: { width: 560, padding: 40, gap: 20, borderRadius: 24, backgroundColor: '#fff' },
  title: { fontSize: 34, textAlign: 'center' },
  button: { height: 80 },
  open: { height: 72, width: 190 },
})
