import { StyleSheet, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { callPhone } from '@/platform/device/dialler'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

/** The current mall's telephone, if it has one. */
export function ServicePhone() {
  const look = useLook()
  const servicePhone = useStore((state) => state.subsite.entity?.servicePhone)
  if (!servicePhone) return null
  const dial = () => void callPhone(servicePhone).catch(requestErrorHandler)
  return (
    <View style={look.block}>
      <ImagePlus src={getImageUrlByGlobal('bg_service_phone.png')} style={StyleSheet.absoluteFill} />
      <Text style={look.motto}>竭诚为您服务</Text>
      <Text style={look.number}>客服电话:{servicePhone}</Text>
      <ThemeButton style={look.button} onPress={dial}>
        拨打电话
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  block: { height: 380, alignItems: 'flex-start', justifyContent: 'center', paddingHorizontal: 48 },
  motto: { fontSize: 48, fontWeight: 'bold', color: '#222' },
  number: { marginTop: 12, fontSize: 28, color: '#555' },
  button: { minHeight: 68, marginTop: 36, paddingHorizontal: 44 },
})
