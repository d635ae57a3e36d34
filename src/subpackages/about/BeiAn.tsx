import { Pressable, Text } from 'react-native'

import { createLook } from '@/components/look'
import { openLink } from '@/platform/link'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { filing } from '@/store/settings'

const openAuthority = () => void openLink(filing.url).catch(requestErrorHandler)

/** The number under which the app is filed, which leads to the authority's register. */
export function BeiAn() {
  const look = useLook()
  if (!filing.number) return null
  return (
    <Pressable role="link" style={look.line} onPress={openAuthority}>
      <Text style={look.text}>{`ICP备案号:${filing.number}\u00a0>`}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  line: { height: 96, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 26, color: '#000' },
})
