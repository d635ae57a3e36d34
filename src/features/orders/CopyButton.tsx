import { Pressable, Text } from 'react-native'

import { useTouchArea } from '@/components/hooks/useTouchArea'
import { createLook } from '@/components/look'
import { setClipboard } from '@/platform/device/clipboard'
import { captureException } from '@/services/errorReporter'

/** Copies a number. It says nothing by itself. */
export function CopyButton({ text, onCopied }: { text: string; onCopied?: () => void }) {
  const look = useLook()
  const touchArea = useTouchArea()
  return (
    <Pressable
      role="button"
      {...touchArea}
      style={look.pill}
      onPress={() => setClipboard(text).then(onCopied, captureException)}
    >
      <Text style={look.label}>复制</Text>
    </Pressable>
  )
}

const useLook = createLook({
  pill: {
    paddingHorizontal: 20,
    paddingVertical: 6,
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.05)',
  },
  label: { fontSize: 22, color: '#666' },
})
