import type { ReactNode } from 'react'
import { Pressable, type StyleProp, Text, type TextStyle, View } from 'react-native'

import { createLook } from '@/components/look'

import { Icon, IconButton } from './Icon'

interface Props {
  title: string
  /** Without it, a link row asks the member to choose. */
  value?: string | null
  valueStyle?: StyleProp<TextStyle>
  isLink?: boolean
  noLine?: boolean
  onPress?: () => void
  onExplain?: () => void
  /** In place of the value. */
  children?: ReactNode
}

export function FormRow({ title, value, valueStyle, isLink, noLine, onPress, onExplain, children }: Props) {
  const look = useLook()
  const text = value || (isLink ? '请选择' : '')
  const content = children ?? (
    <>
      <Text style={[look.value, !value && look.placeholder, valueStyle]}>{text}</Text>
      {isLink && <Icon name="icon-right.png" />}
    </>
  )
  return (
    <View style={[look.row, !noLine && look.lined]}>
      <Text numberOfLines={1} style={look.title}>
        {title}
      </Text>
      {onExplain && <IconButton name="explain.png" label={`${title}说明`} onPress={onExplain} />}
      {onPress ? (
        <Pressable role="button" aria-label={`${title}：${text}`} style={look.side} onPress={() => onPress()}>
          {content}
        </Pressable>
      ) : (
        <View style={look.side}>{content}</View>
      )}
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  lined: { borderBottomWidth: 1, borderBottomColor: '#eee' },
  title: { flexShrink: 0, fontSize: 28, color: '#000' },
  side: {
    flex: 1,
    minHeight: 96,
    marginLeft: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
  },
  value: { flexShrink: 1, fontSize: 28, color: '#333', textAlign: 'right' },
  placeholder: { color: '#aaa' },
})
