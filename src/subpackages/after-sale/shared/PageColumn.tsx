import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import { createLook } from '@/components/look'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'

/** The blocks of a page, one under the other, down to the support footer. */
export function PageColumn({ children }: { children: ReactNode }) {
  const look = useLook()
  return (
    <ScrollView
      style={look.column}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      <VorlinSupportWrapper>{children}</VorlinSupportWrapper>
    </ScrollView>
  )
}

const useLook = createLook(
  { column: { flex: 1, backgroundColor: '#F6F6F6' } },
  { column: { backgroundColor: 'transparent' } },
)
