import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { openLink } from '@/platform/link'
import { requestErrorHandler } from '@/session/requestErrorHandler'

/** Names a site that is not the mall's, and leaves it to the member's browser, which shows whose page it is. */
export function OutsideSite({ site: { host, href } }: { site: URL }) {
  const look = useLook()
  return (
    <View style={look.notice}>
      <Text style={look.text}>这是外部网站，请在浏览器中打开</Text>
      <Text selectable style={look.host}>
        {host}
      </Text>
      <ThemeButton style={look.button} onPress={() => void openLink(href).catch(requestErrorHandler)}>
        用浏览器打开
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  notice: { flex: 1, alignItems: 'center', paddingTop: 240, paddingHorizontal: 64 },
  text: { fontSize: 28, color: '#666' },
  host: { marginTop: 24, fontSize: 36, fontWeight: 500, color: '#333', textAlign: 'center' },
  button: { marginTop: 64, minHeight: 88, paddingHorizontal: 64 },
})
