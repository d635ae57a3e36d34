import { Text } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { createLook } from '@/components/look'
import { plainTextOf } from '@/components/richText/cleanMarkup'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { RichTextWebView } from '@/components/richText/RichTextWebView'
import { useIsOurs } from '@/links/webPage'
import type { NavigationBarProps } from '@/page-shell/themedPage'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

interface Options {
  /** As what the HTML in the query's `pageData` is drawn. */
  shows: 'text' | 'webPage'
  /** The room on every side, in design pixels. */
  inset?: number
  navigatorBar?: NavigationBarProps
}

/**
 * The page for the rules of a game or campaign, which its caller hands over in the address. A link from outside can
 * have it say anything, but in plain text: nothing that it could pass off as the mall's own notice, nor lead on.
 *
 *     export default rulePage({ shows: 'text', inset: 20 })
 */
export function rulePage({ shows, inset = 0, navigatorBar = {} }: Options) {
  function RulePage() {
    const look = useLook()
    const isOurs = useIsOurs()
    const { pageData = '' } = usePageQuery()
    return (
      <ScrollArea style={look.page} contentContainerStyle={{ padding: getPx(inset) }}>
        {!isOurs && <Text style={look.text}>{plainTextOf(pageData)}</Text>}
        {isOurs && shows === 'text' && <RichTextPlus nodes={pageData} space="nbsp" />}
        {isOurs && shows === 'webPage' && <RichTextWebView nodes={pageData} />}
      </ScrollArea>
    )
  }
  return withBasicPage()(withBasicTheme({ navigatorBar, page: { disableScroll: true } })(RulePage))
}

const useLook = createLook({
  page: { flex: 1 },
  text: { fontSize: 28, lineHeight: 46, color: '#333' },
})
