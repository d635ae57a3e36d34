import { useState } from 'react'
import { Pressable, Text, TextInput } from 'react-native'

import { Button } from '@/components/inputs/Button'
import { KeyboardBlock } from '@/components/inputs/KeyboardBlock'
import { Radio } from '@/components/inputs/Radio'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'

import { Sample, Section } from './Section'

const payments = ['微信', '余额', '礼品卡']

export function Buttons() {
  const look = useLook()
  const [payment, setPayment] = useState(payments[0])
  return (
    <Section title="按钮与选择">
      <Sample title="主题按钮">
        <ThemeButton type="primary" style={look.button}>
          去结算
        </ThemeButton>
        <ThemeButton type="default" style={look.button}>
          再想想
        </ThemeButton>
        <ThemeButton type="text" style={look.button}>
          更多
        </ThemeButton>
      </Sample>
      <Sample title="不可用">
        <ThemeButton type="primary" disabled style={look.button}>
          已售罄
        </ThemeButton>
        <ThemeButton type="default" disabled style={look.button}>
          已结束
        </ThemeButton>
        <ThemeButton type="text" disabled style={look.button}>
          未开始
        </ThemeButton>
      </Sample>
      <Sample title="单选">
        {payments.map((name) => (
          <Pressable
            key={name}
            role="radio"
            aria-checked={name === payment}
            style={look.choice}
            onPress={() => setPayment(name)}
          >
            <Radio checked={name === payment} />
            <Text style={look.name}>{name}</Text>
          </Pressable>
        ))}
        <Pressable role="radio" aria-checked={false} disabled style={look.choice}>
          <Radio disabled />
          <Text style={[look.name, look.disabled]}>储值卡</Text>
        </Pressable>
      </Sample>
      <Sample title="键盘之上">
        <TextInput
          aria-label="昵称"
          placeholder="请输入昵称"
          placeholderTextColor="#999"
          style={look.field}
        />
        <KeyboardBlock>
          <Button type="primary">保存</Button>
        </KeyboardBlock>
      </Sample>
    </Section>
  )
}

const useLook = createLook({
  button: { width: 192, height: 72 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  name: { fontSize: 28, lineHeight: 40, color: '#333' },
  disabled: { color: '#aaa' },
  field: {
    width: '100%',
    height: 88,
    padding: 24,
    fontSize: 28,
    borderRadius: 12,
    backgroundColor: '#f6f6f6',
  },
})
