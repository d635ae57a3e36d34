import { Text, View } from 'react-native'

import { useAnnouncement } from '@/platform/overlays/announcement'

import { createLook } from '../look'
import { modal, ModalLevel } from './Modal'

function ToastText({ text }: { text: string }) {
  const look = useLook()
  useAnnouncement(text)
  return (
    <View style={look.toast} role="alert" accessibilityLiveRegion="polite">
      <Text style={look.text}>{text}</Text>
    </View>
  )
}

const renderToast = (text: string) => <ToastText text={text} />

/** A short text that waits for its turn among the modals. A tap beside it takes it away early. */
export const Toast = {
  renderToast,
  show: (text: string, duration = 2000) =>
    modal({
      content: renderToast(text),
      modalProps: { maskBgColor: 'rgba(0,0,0,0)', animation: 'fade' },
      level: ModalLevel.Market,
      duration,
    }),
}

const useLook = createLook({
  toast: { maxWidth: 450, padding: 20, borderRadius: 20, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  text: { fontSize: 26, color: '#e3e3e3' },
})
