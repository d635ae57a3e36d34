import { Pressable, Text } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Disabled } from '@/page-shell/disabled'
import { useGoBack } from '@/page-shell/useGoBack'
import { useIsOnTop } from '@/page-shell/useIsOnTop'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { useNetworkReturn } from '@/platform/device/useNetworkReturn'
import { navigateBack } from '@/platform/navigation/router'

import { noNetworkPicture } from './picture'

const advice = '网络好像崩溃了，点击页面重试'

/** Opens when a call finds no network. A tap anywhere, or the network's return, leads back to the page that called. */
function NoNetwork() {
  const look = useLook()
  const goBack = useGoBack()
  const isOnTop = useIsOnTop()
  useNetworkReturn(() => isOnTop() && navigateBack())
  return (
    <Pressable role="button" aria-label={advice} style={look.page} onPress={goBack}>
      <Image source={noNetworkPicture} style={look.picture} />
      <Text style={look.advice}>{advice}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  page: { flex: 1, alignItems: 'center', paddingTop: 232, backgroundColor: '#f6f6f6' },
  picture: { width: 256, height: 256 },
  advice: { marginTop: 32, fontSize: 28, lineHeight: 40, color: '#999999' },
})

export default withBasicPage([Disabled.Share])(NoNetwork)
