import { StyleSheet } from 'react-native'

import { cleanMarkup } from '@/components/richText/cleanMarkup'
import { pageStyle } from '@/components/richText/RichTextWebView'
import { LoadFailure } from '@/components/states/LoadFailure'
import { HtmlView } from '@/platform/webView'
import { scaled, useWindow } from '@/platform/window'

import { type Agreement, useAgreement } from './useAgreement'

/** An agreement that fills its page, and gives the page its title. */
export function AgreementView({ load }: { load: () => Promise<Agreement> }) {
  const { width } = useWindow()
  const { data: html, failed, error, reload } = useAgreement(load)
  if (failed) return <LoadFailure error={error} onRetry={reload} />
  if (!html) return null
  const padding = `<style>body { padding: ${scaled(32, width)}px }</style>`
  return <HtmlView markup={pageStyle(width) + padding + cleanMarkup(html)} style={styles.page} />
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } })
