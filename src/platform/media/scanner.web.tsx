import { useState } from 'react'
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native'

import { useBackHandler } from '../navigation/back'
import { DialogFrame } from '../overlays/DialogFrame'
import { ask } from '../overlays/overlay'
import { hasStandIns, notAvailable } from '../sampleMall'
import { scaled } from '../window'

/** In place of the camera, a person types what the code says. */
export async function scanCode() {
  if (!hasStandIns) throw notAvailable('扫码')
  return ask<string | undefined>((answer) => <TypedCode onFinish={answer} />)
}

function TypedCode({ onFinish }: { onFinish: (text?: string) => void }) {
  const [text, setText] = useState('')
  useBackHandler(true, () => onFinish())
  const size = { fontSize: scaled(30), padding: scaled(24) }
  return (
    <DialogFrame label="扫码（模拟）" style={styles.screen}>
      <View style={[styles.box, { width: scaled(620), padding: scaled(32) }]}>
        <Text style={[styles.title, size]}>扫码（模拟）</Text>
        <TextInput
          autoFocus
          style={[styles.input, size]}
          placeholder="输入二维码或条形码的内容"
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => text && onFinish(text)}
        />
        <View style={styles.buttons}>
          <Pressable role="button" onPress={() => onFinish()}>
            <Text style={size}>取消</Text>
          </Pressable>
          <Pressable role="button" disabled={!text} onPress={() => onFinish(text)}>
            <Text style={size}>确定</Text>
          </Pressable>
        </View>
      </View>
    </DialogFrame>
  )
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  box: { backgroundColor: '#fff', borderRadius: 12 },
  title: { textAlign: 'center', fontWeight: '600' },
  input: { borderWidth: 1, borderColor: '#ccc', borderRadius: 8 },
  buttons: { flexDirection: 'row', justifyContent: 'space-around' },
})
