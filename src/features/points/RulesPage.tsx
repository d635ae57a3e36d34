import { View } from 'react-native'

import type { Load } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

/** The rules of points or gold, as the operator wrote them. */
export function RulesPage({ rules }: { rules: Load<string | null | undefined> }) {
  const look = useLook()
  if (rules.failed) return <LoadFailure error={rules.error} onRetry={rules.reload} />
  return (
    <ScrollArea style={look.page}>
      <VorlinSupportWrapper>
        <View style={look.text}>{!!rules.data && <RichTextPlus nodes={rules.data} space="nbsp" />}</View>
      </VorlinSupportWrapper>
    </ScrollArea>
  )
}

const useLook = createLook({
  page: { flex: 1, backgroundColor: '#fff' },
  text: { paddingVertical: 48, paddingHorizontal: 40 },
})
