import { StyleSheet } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { RichTextWebView } from '@/components/richText/RichTextWebView'
import type { NavigationBarProps } from '@/page-shell/themedPage'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

interface Options {
  /** "text" and "webPage" show the HTML of the query's `pageData`, "picture" the picture at its `url`. */
  shows: 'text' | 'webPage' | 'picture'
  /** The room on every side, in design pixels. */
  inset?: number
  navigatorBar?: NavigationBarProps
}

/**
 * The page for the rules of a game or campaign, which its caller hands over in the address.
 *
 *     export default rulePage({ shows: 'text', inset: 20 })
 */
export function rulePage({ shows, inset = 0, navigatorBar = {} }: Options) {
  function RulePage() {
    const { pageData = '', url } = usePageQuery()
    return (
      <ScrollArea style={styles.page} contentContainerStyle={{ padding: getPx(inset) }}>
        {shows === 'text' && <RichTextPlus nodes={pageData} space="nbsp" />}
        {shows === 'webPage' && <RichTextWebView nodes={pageData} />}
        {shows === 'picture' && !!url && (
          <ImagePlus src={url} alt="活动规则" mode="widthFix" style={styles.picture} />
        )}
      </ScrollArea>
    )
  }
  return withBasicPage()(withBasicTheme({ navigatorBar, page: { disableScroll: true } })(RulePage))
}

const styles = StyleSheet.create({ page: { flex: 1 }, picture: { width: '100%' } })
