import { Text, View } from 'react-native'

import type { Load } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { VorlinSupportWrapper } from '@/page-shell/VorlinSupport'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

/** The rules of points or gold, as the operator wrote them. */
export function RulesPage({ rules }: { rules: Load<string> }) {
  const look = useLook()
  useLoadingIndicator(rules.loading)
  if (rules.failed) return <LoadFailure error={rules.error} onRetry={rules.reload} />
  return (
    <ScrollArea style={look.page}>
      <VorlinSupportWrapper>
        <View style={look.text}>
          {!!rules.data && <RichTextPlus nodes={rules.data} space="nbsp" />}
          {rules.data === '' && <Text style={look.missing}>暂无说明</Text>}
        </View>
      </VorlinSupportWrapper>
    </ScrollArea>
  )
}

const useLook = createLook({
  page: { flex: 1, backgroundColor: '#fff' },
  text: { paddingVertical: 48, paddingHorizontal: 40 },
  missing: { paddingVertical: 160, textAlign: 'center', fontSize: 28, color: '#767676' },
})
