import { CameraView } from 'expo-camera'
import { Pressable, StyleSheet, Text } from 'react-native'

import { requestPermission } from '../device/permissions'
import { LightStatusBar } from '../LightStatusBar'
import { useBackHandler } from '../navigation/back'
import { DialogFrame } from '../overlays/DialogFrame'
import { ask } from '../overlays/overlay'
import { getWindow, scaled } from '../window'

/** Opens the camera until it has read a QR code or bar code. Gives its text, or nothing when the member closes it. */
export async function scanCode({ barCodesOnly = false } = {}) {
  if (!(await requestPermission('camera'))) return undefined
  return ask<string | undefined>((answer) => <Scanner barCodesOnly={barCodesOnly} onFinish={answer} />)
}

const barCodes = ['code128', 'code39', 'ean13', 'ean8'] as const

function Scanner({ barCodesOnly, onFinish }: { barCodesOnly: boolean; onFinish: (text?: string) => void }) {
  useBackHandler(true, () => onFinish())
  return (
    <DialogFrame label="扫码" style={styles.screen}>
      <LightStatusBar />
      <CameraView
        style={StyleSheet.absoluteFill}
        barcodeScannerSettings={{ barcodeTypes: barCodesOnly ? [...barCodes] : ['qr', ...barCodes] }}
        onBarcodeScanned={({ data }) => onFinish(data)}
      />
      <Pressable
        role="button"
        aria-label="关闭"
        style={{ marginTop: getWindow().insets.top, padding: scaled(32) }}
        onPress={() => onFinish()}
      >
        <Text style={[styles.close, { fontSize: scaled(40) }]}>✕</Text>
      </Pressable>
      <Text style={[styles.hint, { fontSize: scaled(28), padding: scaled(80) }]}>
        {barCodesOnly ? '将条形码放入画面' : '将二维码或条形码放入画面'}
      </Text>
    </DialogFrame>
  )
}

const styles = StyleSheet.create({
  screen: { justifyContent: 'space-between', backgroundColor: '#000' },
  close: { color: '#fff' },
  hint: { color: '#fff', textAlign: 'center' },
})
