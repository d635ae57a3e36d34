import { StyleSheet } from 'react-native'

import { cleanMarkup } from '@/components/richText/cleanMarkup'
import { pageStyle } from '@/components/richText/RichTextWebView'
import { HtmlView } from '@/platform/webView'
import { scaled, useWindow } from '@/platform/window'

/** Rich text on white, which takes the height that its page has left and scrolls in it. */
export function TextPage({ html, inset = 32 }: { html: string; inset?: number }) {
  const { width } = useWindow()
  const padding = `<style>body { padding: ${scaled(inset, width)}px }</style>`
  return <HtmlView markup={pageStyle(width) + padding + cleanMarkup(html)} style={styles.page} />
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } })
