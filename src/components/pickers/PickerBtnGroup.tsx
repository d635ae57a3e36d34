import { View } from 'react-native'

import { ThemeButton } from '../inputs/ThemeButton'
import { createLook } from '../look'

/** The two buttons under the wheels of a sheet. */
export function PickerBtnGroup({ onReset, onConfirm }: { onReset: () => void; onConfirm: () => void }) {
  const look = useLook()
  return (
    <View style={look.row}>
      <ThemeButton type="default" style={look.button} onPress={onReset}>
        重置
      </ThemeButton>
      <ThemeButton style={look.button} onPress={onConfirm}>
        确定
      </ThemeButton>
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 32 },
  button: { width: 320, height: 80, borderRadius: 54, fontSize: 28 },
})
