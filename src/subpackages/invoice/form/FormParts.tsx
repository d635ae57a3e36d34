import type { ReactNode } from 'react'
import { Keyboard, Pressable, Text, View } from 'react-native'

import { useTouchArea } from '@/components/hooks/useTouchArea'
import { KeyboardBlock } from '@/components/inputs/KeyboardBlock'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { getImageUrlByGlobal } from '@/store/theme'

import { ButtonBar } from '../ButtonBar'

interface FormProps {
  /** A tap that no control has taken. */
  onPress?: () => void
  buttons: ReactNode
  children: ReactNode
}

/** A form that scrolls above its buttons. */
export function FormFrame({ onPress, buttons, children }: FormProps) {
  const look = useLook()
  function pressBeside() {
    Keyboard.dismiss()
    onPress?.()
  }
  return (
    <>
      <ScrollArea contentContainerStyle={look.grown}>
        <Pressable accessible={false} tabIndex={-1} style={look.form} onPress={pressBeside}>
          {children}
        </Pressable>
      </ScrollArea>
      <ButtonBar>{buttons}</ButtonBar>
      <KeyboardBlock />
    </>
  )
}

interface HeadingProps {
  title: string
  note?: string
  /** Stands at the right. */
  children?: ReactNode
}

export function FormHeading({ title, note, children }: HeadingProps) {
  const look = useLook()
  return (
    <View style={look.heading}>
      <Text role="heading" style={look.title}>
        {title}
      </Text>
      <Text style={look.note}>{note}</Text>
      {children}
    </View>
  )
}

export function FormHint({ children }: { children: ReactNode }) {
  const look = useLook()
  return <Text style={look.hint}>{children}</Text>
}

export function FormDivider() {
  const look = useLook()
  return <View style={look.divider} />
}

interface ExplainProps {
  label: string
  /** The label is written before the icon. */
  labelled?: boolean
  onPress: () => void
}

export function ExplainButton({ label, labelled, onPress }: ExplainProps) {
  const look = useLook()
  return (
    <Pressable role="button" aria-label={label} {...useTouchArea()} style={look.explain} onPress={onPress}>
      {labelled && <Text style={look.explainLabel}>{label}</Text>}
      <ImagePlus src={getImageUrlByGlobal('explain.png')} style={look.explainIcon} />
    </Pressable>
  )
}

const useLook = createLook({
  grown: { flexGrow: 1 },
  form: { flexGrow: 1, paddingHorizontal: 32, paddingBottom: 64, cursor: 'auto' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingTop: 32, paddingBottom: 24 },
  title: { fontSize: 30, fontWeight: 600, color: '#000' },
  note: { flex: 1, fontSize: 22, color: '#999' },
  hint: { marginBottom: 28, fontSize: 22, lineHeight: 36, color: '#999' },
  divider: { borderBottomWidth: 1, borderColor: '#e3e3e3' },
  explain: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  explainLabel: { fontSize: 24, color: '#666' },
  explainIcon: { width: 32, height: 32 },
})
