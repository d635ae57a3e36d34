import { Text } from 'react-native'

import { createLook } from '@/components/look'
import { encodeQuery } from '@/platform/navigation/url'
import { WebPage } from '@/platform/webView'

interface Props {
  /** From the settings: empty where the tenant has no such partner. */
  site: string
  query: object
}

/** A partner's web site that fills the page. */
export function PartnerSite({ site, query }: Props) {
  const look = useLook()
  if (!site) return <Text style={look.missing}>不能跳转该页面</Text>
  const address = [site, encodeQuery(query)].filter(Boolean).join(site.includes('?') ? '&' : '?')
  // A site reads its query once, and a change behind "#" alone would not load it anew.
  return <WebPage key={address} address={address} style={look.site} />
}

const useLook = createLook({
  site: { flex: 1 },
  missing: { paddingTop: 240, fontSize: 28, color: '#999', textAlign: 'center' },
})
