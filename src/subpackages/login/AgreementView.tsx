import { StyleSheet } from 'react-native'

import { cleanMarkup } from '@/components/richText/cleanMarkup'
import { pageStyle } from '@/components/richText/RichTextWebView'
import { HtmlView } from '@/platform/webView'
import { scaled, useWindow } from '@/platform/window'
import { captureException } from '@/services/errorReporter'

import { type Agreement, useAgreement } from './useAgreement'

/** An agreement that fills its page, and gives the page its title. */
export function AgreementView({ load }: { load: () => Promise<Agreement> }) {
  const { width } = useWindow()
  const html = useAgreement(load, captureException)
  if (!html) return null
  const padding = `<style>body { padding: ${scaled(32, width)}px }</style>`
  return <HtmlView markup={pageStyle(width) + padding + cleanMarkup(html)} style={styles.page} />
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } })
