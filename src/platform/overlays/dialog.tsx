import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'

import { useBackHandler } from '../navigation/back'
import { scaled, useWindow } from '../window'
import { DialogFrame } from './DialogFrame'
import { ask } from './overlay'

interface DialogOptions {
  title?: string
  content?: string
  showCancel?: boolean
  cancelText?: string
  confirmText?: string
  cancelColor?: string
  /** In place of the theme's. */
  confirmColor?: string
}

let getConfirmColor = (): string | undefined => '#576b95'

/** `src/app` hands over the colour of the theme. */
export function installConfirmColor(get: typeof getConfirmColor) {
  getConfirmColor = get
}

/** The native-style dialog. Resolves once the member has chosen; after Back, neither button counts as tapped. */
export const showDialog = (options: DialogOptions) =>
  ask<{ confirm: boolean; cancel: boolean }>((answer) => (
    <Dialog
      {...options}
      onAnswer={(button) => answer({ confirm: button === 'confirm', cancel: button === 'cancel' })}
    />
  ))

interface Props extends DialogOptions {
  onAnswer: (button?: 'confirm' | 'cancel') => void
}

function Dialog({
  title,
  content,
  showCancel = true,
  cancelText = '取消',
  confirmText = '确定',
  cancelColor = '#111',
  confirmColor = getConfirmColor(),
  onAnswer,
}: Props) {
  useBackHandler(true, () => {
    if (showCancel) onAnswer()
  })
  const { height } = useWindow()
  const text = { fontSize: scaled(32), lineHeight: scaled(46) }
  return (
    <DialogFrame label={title ?? content} style={styles.mask}>
      <View style={[styles.box, { width: scaled(600) }]}>
        <ScrollView
          style={[styles.body, { maxHeight: height * 0.6 }]}
          contentContainerStyle={{ padding: scaled(44) }}
        >
          {!!title && <Text style={[styles.title, text]}>{title}</Text>}
          {!!content && (
            <Text style={[styles.content, text, !!title && { marginTop: scaled(20) }]}>{content}</Text>
          )}
        </ScrollView>
        <View style={styles.buttons}>
          {showCancel && (
            <Pressable
              role="button"
              style={[styles.button, styles.cancel, { padding: scaled(28) }]}
              onPress={() => onAnswer('cancel')}
            >
              <Text style={[styles.label, text, { color: cancelColor }]}>{cancelText}</Text>
            </Pressable>
          )}
          <Pressable
            role="button"
            style={[styles.button, { padding: scaled(28) }]}
            onPress={() => onAnswer('confirm')}
          >
            <Text style={[styles.label, text, { color: confirmColor }]}>{confirmText}</Text>
          </Pressable>
        </View>
      </View>
    </DialogFrame>
  )
}

const line = { borderColor: '#e5e5e5' }
const styles = StyleSheet.create({
  mask: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  box: { backgroundColor: '#fff', borderRadius: 12, overflow: 'hidden' },
  body: { flexGrow: 0 },
  title: { color: '#111', fontWeight: '600', textAlign: 'center' },
  content: { color: '#555', textAlign: 'center' },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, ...line },
  button: { flex: 1 },
  cancel: { borderRightWidth: StyleSheet.hairlineWidth, ...line },
  label: { textAlign: 'center', fontWeight: '500' },
})
