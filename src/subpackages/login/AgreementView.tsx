import { StyleSheet } from 'react-native'

import { cleanMarkup } from '@/components/cleanMarkup'
import { pageStyle } from '@/components/RichTextWebView'
import { useLoad } from '@/components/useLoad'
import { usePageFrame } from '@/page-shell/themedPage'
import { hideLoading, showLoading } from '@/platform/loading'
import { HtmlView } from '@/platform/webView'
import { scaled, useWindow } from '@/platform/window'
import { captureException } from '@/services/errorReporter'

interface Props {
  /** What is left out changes nothing: neither the title of the page nor its text. */
  load: () => Promise<{ title?: string; html?: string }>
}

/** An agreement that fills its page, and gives the page its title. */
export function AgreementView({ load }: Props) {
  const { setNavigationBarProps } = usePageFrame()
  const { width } = useWindow()
  const { data: html } = useLoad(
    async () => {
      showLoading({ title: '加载中' })
      try {
        const { title, html: text } = await load()
        if (title !== undefined) setNavigationBarProps({ title })
        return text
      } finally {
        hideLoading()
      }
    },
    [],
    captureException,
  )
  if (!html) return null
  const padding = `<style>body { padding: ${scaled(32, width)}px }</style>`
  return <HtmlView markup={pageStyle(width) + padding + cleanMarkup(html)} style={styles.page} />
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } })
