import { useState } from 'react'
import { Text, TextInput, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

import { Control } from '../Control'
import { useRowLook } from '../rowLook'

const placeholder = '建议备注前先与商家沟通确认'
const limit = 200

/** The member's note to the merchant, and its editor. */
export function Remark({ remark, onChange }: { remark: string; onChange: (remark: string) => void }) {
  const rows = useRowLook()
  const look = useLook()
  const [isEditing, setEditing] = useState(false)
  const [text, setText] = useState('')
  const close = () => setEditing(false)

  function edit() {
    setText(remark)
    setEditing(true)
  }

  function save() {
    onChange(text)
    close()
  }

  return (
    <View style={look.row}>
      <Control aria-label={`备注 ${remark || placeholder}`} style={look.field} onPress={edit}>
        {!remark && <Image source={getImageUrlByGlobal('icon_edit.png')} style={look.icon} />}
        <Text numberOfLines={1} style={[look.remark, !remark && rows.muted]}>
          {remark || placeholder}
        </Text>
      </Control>
      {remark !== '' && (
        <Control aria-label="清除备注" style={look.clear} onPress={() => onChange('')}>
          <Image source={getImageUrlByGlobal('icon_clear.svg')} style={look.icon} />
        </Control>
      )}
      <BottomSheet title="订单备注" visible={isEditing} enableThemeBackground onLeave={close}>
        <TextInput
          aria-label="备注内容"
          autoFocus
          multiline
          maxLength={limit}
          placeholder={placeholder}
          placeholderTextColor="#999"
          value={text}
          style={look.input}
          onChangeText={(typed) => setText(typed.slice(0, limit))}
        />
        <View style={[rows.row, rows.sheetFoot]}>
          <Text style={rows.hint}>{`${text.length}/${limit}`}</Text>
          <ThemeButton disabled={text === ''} style={look.done} onPress={save}>
            完成
          </ThemeButton>
        </View>
      </BottomSheet>
    </View>
  )
}

const useLook = createLook(
  {
    row: { flexDirection: 'row', borderRadius: 12, backgroundColor: '#f8f8f8' },
    field: {
      flex: 1,
      minHeight: 76,
      paddingHorizontal: 24,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
    },
    remark: { flex: 1, fontSize: 26, color: '#000' },
    icon: { width: 30, height: 30 },
    clear: { paddingHorizontal: 24, justifyContent: 'center' },
    input: {
      height: 260,
      marginHorizontal: 32,
      padding: 24,
      borderRadius: 12,
      backgroundColor: '#f6f6f6',
      fontSize: 28,
      color: '#000',
      textAlignVertical: 'top',
    },
    done: { minWidth: 176, minHeight: 68, borderRadius: 34 },
  },
  { row: { backgroundColor: 'rgba(255, 255, 255, 0.5)' } },
)
