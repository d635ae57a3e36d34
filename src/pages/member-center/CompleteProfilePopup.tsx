import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { Image } from '@/components/pictures/Image'
import { openProfileEditor } from '@/features/member/completeProfile/openProfileEditor'
import { getImageUrlByGlobal } from '@/store/theme'

/** Invites to complete the profile. Whoever shows it lays it over the page. */
export function CompleteProfilePopup({ onClose }: { onClose: () => void }) {
  const look = useLook()

  function open() {
    openProfileEditor()
    onClose()
  }

  return (
    <PicturePopup onClose={onClose}>
      <View style={look.panel}>
        <Image source={getImageUrlByGlobal('complete_profile_popup_header.png')} style={look.header} />
        <Text role="heading" style={look.title}>
          立即完善资料
        </Text>
        <Text style={look.text}>完善资料尊享更多会员权益</Text>
        <ThemeButton style={look.button} onPress={open}>
          去完善
        </ThemeButton>
      </View>
    </PicturePopup>
  )
}

const useLook = createLook({
  panel: { width: 600, alignItems: 'center', paddingBottom: 48, borderRadius: 24, backgroundColor: '#fff' },
  header: { width: 600, height: 240, marginTop: -80, borderRadius: 24 },
  title: { marginTop: 32, fontSize: 36, lineHeight: 50, fontWeight: '500', color: '#333' },
  text: { marginTop: 12, fontSize: 28, lineHeight: 40, color: '#999' },
  button: { width: 400, height: 80, marginTop: 40, borderRadius: 40 },
})
