import { Pressable, StyleSheet, Text, View } from 'react-native'

import { useBackHandler } from '../navigation/back'
import { getWindow, scaled } from '../window'
import { DialogFrame } from './DialogFrame'
import { ask } from './overlay'

interface Choice {
  title?: string
  items: string[]
}

/** Lets the member choose from the foot of the screen. Gives the item's index, or nothing when they don't want any. */
export const showActionSheet = (choice: Choice) =>
  ask<number | undefined>((answer) => <ActionSheet {...choice} onChoose={answer} />)

function ActionSheet({ title, items, onChoose }: Choice & { onChoose: (index?: number) => void }) {
  useBackHandler(true, () => onChoose())
  const text = [styles.text, { fontSize: scaled(32), lineHeight: scaled(44), padding: scaled(28) }]
  return (
    <DialogFrame label={title ?? '请选择'} style={styles.place}>
      <Pressable style={styles.mask} role="button" aria-label="关闭" onPress={() => onChoose()} />
      <View style={[styles.sheet, { paddingBottom: getWindow().insets.bottom }]}>
        {title !== undefined && <Text style={[text, styles.title]}>{title}</Text>}
        {items.map((item, index) => (
          <Pressable key={item} role="button" style={styles.item} onPress={() => onChoose(index)}>
            <Text style={text}>{item}</Text>
          </Pressable>
        ))}
        <Pressable
          role="button"
          style={{ borderTopWidth: scaled(12), borderColor: '#f4f4f4' }}
          onPress={() => onChoose()}
        >
          <Text style={text}>取消</Text>
        </Pressable>
      </View>
    </DialogFrame>
  )
}

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end' },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: { backgroundColor: '#fff', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  title: { color: '#888' },
  text: { textAlign: 'center', color: '#111' },
  item: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: '#e5e5e5' },
})
