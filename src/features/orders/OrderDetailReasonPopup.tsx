import { useState } from 'react'
import { Pressable, ScrollView, Text } from 'react-native'

import { Radio } from '@/components/inputs/Radio'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import type { Id } from '@/services/client'
import type { Reason } from '@/services/orders/reason'

interface Props {
  title: string
  visible: boolean
  reasons: Reason[]
  /** `onClose` follows it. */
  onConfirm: (id: Id, name?: string | null) => void
  onClose: () => void
}

/** Asks why an order is cancelled or given back. Each opening starts without a choice. */
export function OrderDetailReasonPopup({ title, visible, reasons, onConfirm, onClose }: Props) {
  const look = useLook()
  const [chosen, setChosen] = useState<Reason>()
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) setChosen(undefined)
  }

  function confirm() {
    if (chosen) onConfirm(chosen.id, chosen.name)
    onClose()
  }

  return (
    <OverlayPopup
      isOpened={visible}
      overlayStyle="action-sheet"
      actionSheetTitle={title}
      enableThemeBackground
      onClose={onClose}
      onOverlayClick={onClose}
    >
      <ScrollView role="radiogroup" style={look.list}>
        {drawRows(reasons, (reason) => (
          <Pressable
            key={reason.id}
            role="radio"
            aria-checked={reason.id === chosen?.id}
            style={look.row}
            onPress={() => setChosen(reason)}
          >
            <Radio checked={reason.id === chosen?.id} style={look.mark} />
            <Text style={look.reason}>{reason.name}</Text>
          </Pressable>
        ))}
      </ScrollView>
      <ThemeButton disabled={!chosen} style={look.button} onPress={confirm}>
        确定
      </ThemeButton>
    </OverlayPopup>
  )
}

const useLook = createLook({
  list: { minHeight: 300, maxHeight: 600 },
  row: { minHeight: 88, flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 32 },
  mark: { width: 32, height: 32 },
  reason: { flex: 1, fontSize: 26, color: '#000' },
  button: { width: 686, minHeight: 80, alignSelf: 'center', marginVertical: 20, borderRadius: 40 },
})
