import { type CSSProperties, useEffect, useEffectEvent, useMemo, useRef } from 'react'
import { View } from 'react-native'

import { htmlPage } from './htmlPage'
import { isWebAddress } from './navigation/url'
import type { HtmlViewProps, WebPageProps } from './webView'

const frame: CSSProperties = { border: 0, width: '100%', height: '100%' }

/** What a site may do: everything that it needs, but not replace the app with itself. */
const siteRights =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox'

export function WebPage({ address, style }: WebPageProps) {
  // Within a page that came over https, browsers show none that comes over http.
  const shown = address.replace(/^http:/i, location.protocol)
  return (
    <View style={style}>
      {isWebAddress(shown) && <iframe title="网页" src={shown} sandbox={siteRights} style={frame} />}
    </View>
  )
}

export function HtmlView({ markup, script, onTell, scrollEnabled = true, style }: HtmlViewProps) {
  const view = useRef<HTMLIFrameElement>(null)
  // Links open beside the app: within it, nothing would show whose page they lead to.
  const page = useMemo(() => htmlPage(`<base target="_blank">${markup}`, script), [markup, script])
  const onMessage = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === view.current?.contentWindow) onTell?.(String(data))
  })
  useEffect(() => {
    const listener = (event: MessageEvent) => onMessage(event)
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])
  return (
    <View style={style}>
      {/* Another text in the same frame would count as a step of the browser's, and take up its next Back. */}
      <iframe
        key={page}
        ref={view}
        title="内容"
        srcDoc={page}
        sandbox="allow-scripts allow-popups allow-popups-to-escape-sandbox"
        scrolling={scrollEnabled ? 'auto' : 'no'}
        style={frame}
      />
    </View>
  )
}
