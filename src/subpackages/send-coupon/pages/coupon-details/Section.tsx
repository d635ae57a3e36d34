import { createContext, type ReactNode, use, useState } from 'react'
import { Pressable, Text, type TextProps, View } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

/** The coupon can no longer be used, and all that is said of it turns grey. */
export const DisabledContext = createContext(false)

interface Props {
  title: string
  icon?: string
  /** A text, or views. Without them there is no section. */
  children?: ReactNode
}

export function Section({ title, icon, children }: Props) {
  const look = useLook()
  const disabled = use(DisabledContext)
  if (!children) return null
  return (
    <View style={look.section}>
      <View style={look.head}>
        {!!icon && <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />}
        <Text role="heading" style={[look.title, disabled && look.disabled]}>
          {title}
        </Text>
      </View>
      <View style={[look.body, !!icon && look.indented]}>
        {typeof children === 'string' ? <SectionText>{children}</SectionText> : children}
      </View>
    </View>
  )
}

export function SectionText({ style, ...text }: TextProps) {
  const look = useLook()
  return <Text {...text} style={[look.text, style, use(DisabledContext) && look.disabled]} />
}

/** The first few of its children, and a button for the others. */
export function Folded({ shown, children }: { shown: number; children: ReactNode[] }) {
  const look = useLook()
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      {isOpen ? children : children.slice(0, shown)}
      {children.length > shown && (
        <Pressable role="button" aria-expanded={isOpen} style={look.more} onPress={() => setOpen(!isOpen)}>
          <SectionText>{isOpen ? '收起' : '查看更多'}</SectionText>
          <ImagePlus
            src={getImageUrlByGlobal(isOpen ? 'iconSortAsc.png' : 'iconSortDesc.png')}
            style={look.icon}
          />
        </Pressable>
      )}
    </>
  )
}

const useLook = createLook({
  section: { paddingVertical: 20, gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 30, height: 30 },
  title: { fontSize: 28, fontWeight: 500, color: '#111' },
  body: { gap: 12 },
  indented: { paddingLeft: 42 },
  text: { fontSize: 25, lineHeight: 40, color: '#666' },
  disabled: { color: '#aaa' },
  more: { minHeight: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
})
