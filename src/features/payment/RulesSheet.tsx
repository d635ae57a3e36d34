import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { RichTextPlus } from '@/components/richText/RichTextPlus'

interface Props {
  visible: boolean
  title?: string
  /** Rich text. */
  rules?: string | null
  onClose: () => void
  children?: ReactNode
}

export function RulesSheet({ visible, title, rules, onClose, children }: Props) {
  const look = useLook()
  return (
    <BottomSheet visible={visible} title={title} enableThemeBackground onLeave={onClose}>
      <ScrollView style={look.area} contentContainerStyle={look.text}>
        <RichTextPlus nodes={rules} space="nbsp" />
      </ScrollView>
      {children}
    </BottomSheet>
  )
}

const useLook = createLook({ area: { height: 560 }, text: { paddingHorizontal: 32, paddingBottom: 32 } })
