import { Pressable, Text } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { consultGuide } from '@/features/merchants/consultGuide'
import type { MerchantUser } from '@/services/merchants/merchant'
import { getImageUrlByGlobal } from '@/store/theme'

/** Floats over the home of a shopping guide, and leads to their card. */
export function ContactIcon({ guide, onConsulted }: { guide: MerchantUser; onConsulted: () => void }) {
  const look = useLook()
  function onContactClick() {
    consultGuide(guide, undefined, { trigger: 'onContactClick', mask: true })
    onConsulted()
  }
  return (
    <Pressable role="button" aria-label="咨询导购" style={look.button} onPress={onContactClick}>
      <ImagePlus src={getImageUrlByGlobal('content/note-contact.png')} style={look.icon} />
      <Text style={look.label}>咨询</Text>
    </Pressable>
  )
}

const useLook = createLook({
  button: {
    position: 'absolute',
    right: 32,
    bottom: 200,
    width: 104,
    height: 104,
    borderRadius: 52,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.18)',
  },
  icon: { width: 44, height: 44 },
  label: { fontSize: 20, color: '#333333' },
})
