import type { ReactNode } from 'react'
import { View } from 'react-native'

import { Button } from '@/components/inputs/Button'
import { createLook } from '@/components/look'

import { DrawerUp } from '../DrawerUp'

/** A picker in the drawer. Both buttons close it, and nothing that is picked counts before "确认". */
export function ConfirmBox({ onConfirm, children }: { onConfirm: () => void; children: ReactNode }) {
  const look = useLook()

  function confirm() {
    onConfirm()
    void DrawerUp.off()
  }

  return (
    <>
      {children}
      <View style={look.buttons}>
        <Button type="default" style={look.button} onClick={DrawerUp.off}>
          取消
        </Button>
        <Button type="primary" style={look.button} onClick={confirm}>
          确认
        </Button>
      </View>
    </>
  )
}

const useLook = createLook({
  buttons: { flexDirection: 'row', gap: 24, paddingHorizontal: 32, paddingBottom: 32 },
  button: { flex: 1 },
})
