import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'

import { useBackHandler } from '../navigation/back'
import { scaled, useWindow } from '../window'
import { ask } from './overlay'

interface DialogOptions {
  title?: string
  content?: string
  showCancel?: boolean
  cancelText?: string
  confirmText?: string
}

let getConfirmColor = (): string | undefined => '#576b95'

/** The roof hands over the colour of the theme. */
export function installConfirmColor(get: typeof getConfirmColor) {
  getConfirmColor = get
}

/** The native-style dialog. Resolves once the member has chosen. */
export const showDialog = (options: DialogOptions) =>
  ask<{ confirm: boolean; cancel: boolean }>((answer) => (
    <Dialog {...options} onAnswer={(confirm) => answer({ confirm, cancel: !confirm })} />
  ))

interface Props extends DialogOptions {
  onAnswer: (confirm: boolean) => void
}

function Dialog({
  title,
  content,
  showCancel = true,
  cancelText = '取消',
  confirmText = '确定',
  onAnswer,
}: Props) {
  useBackHandler(true, () => {
    if (showCancel) onAnswer(false)
  })
  const { height } = useWindow()
  const text = { fontSize: scaled(32), lineHeight: scaled(46) }
  return (
    <View style={styles.mask} role="dialog" aria-modal aria-label={title ?? content}>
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
              onPress={() => onAnswer(false)}
            >
              <Text style={[styles.label, text]}>{cancelText}</Text>
            </Pressable>
          )}
          <Pressable
            role="button"
            style={[styles.button, { padding: scaled(28) }]}
            onPress={() => onAnswer(true)}
          >
            <Text style={[styles.label, text, { color: getConfirmColor() }]}>{confirmText}</Text>
          </Pressable>
        </View>
      </View>
    </View>
  )
}

const line = { borderColor: '#e5e5e5' }
const styles = StyleSheet.create({
  mask: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  box: { backgroundColor: '#fff', borderRadius: 12, overflow: 'hidden' },
  body: { flexGrow: 0 },
  title: { color: '#111', fontWeight: '600', textAlign: 'center' },
  content: { color: '#555', textAlign: 'center' },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, ...line },
  button: { flex: 1 },
  cancel: { borderRightWidth: StyleSheet.hairlineWidth, ...line },
  label: { textAlign: 'center', fontWeight: '500', color: '#111' },
})
