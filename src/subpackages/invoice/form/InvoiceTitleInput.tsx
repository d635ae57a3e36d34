import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Keyboard, Pressable, ScrollView, Text, View } from 'react-native'

import { InvoiceTitleType } from '@/common/enums/invoice'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { InvoiceTitle } from '@/services/invoices/invoice'

import { type TitleValues, titleValuesOf } from './invoiceValues'
import { NameRow } from './TitleRows'

interface Props {
  /** The member's saved titles, once they have come. */
  titles?: InvoiceTitle[] | null
  value: string
  titleType: InvoiceTitleType
  candidateVisible: boolean
  onVisibleChange: (visible: boolean) => void
  /** The name that was typed, or all that a chosen title holds. */
  onChange: (changes: Partial<TitleValues>) => void
}

/**
 * The row for a title's name. It offers the member's saved titles of that kind: all when it is entered, then those
 * that hold what is typed. Put it directly into the form: on Android, a list that leaves its parent cannot scroll.
 */
export function InvoiceTitleInput({
  titles,
  value,
  titleType,
  candidateVisible,
  onVisibleChange,
  onChange,
}: Props) {
  const look = useLook()
  const [typed, setTyped] = useState('')
  const [top, setTop] = useState(0)
  const findCandidates = (text: string) =>
    (titles ?? []).filter(({ type, name }) => type === titleType && name?.includes(text.trim()))

  function offer(text: string) {
    setTyped(text)
    onVisibleChange(findCandidates(text).length > 0)
  }

  // The member may be in the field before the titles have come.
  const isFocused = useRef(false)
  const offerLate = useEffectEvent(() => isFocused.current && offer(typed))
  useEffect(() => {
    if (titles) offerLate()
  }, [titles])

  function choose(title: InvoiceTitle) {
    Keyboard.dismiss()
    onChange(titleValuesOf(title))
    onVisibleChange(false)
  }

  return (
    <>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => offer('')}
        onLayout={({ nativeEvent: { layout } }) => setTop(layout.y + layout.height)}
      >
        <NameRow
          titleType={titleType}
          value={value}
          onFocus={() => {
            isFocused.current = true
            offer('')
          }}
          onBlur={() => {
            isFocused.current = false
          }}
          onChangeText={(name) => {
            onChange({ name })
            offer(name)
          }}
        />
      </Pressable>
      {candidateVisible && (
        <View style={[look.candidates, { top }]}>
          <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={look.list}>
            {drawRows(findCandidates(typed), (title) => (
              <Pressable key={title.id} role="button" style={look.candidate} onPress={() => choose(title)}>
                <Text numberOfLines={2} style={look.name}>
                  {title.name}
                </Text>
              </Pressable>
            ))}
          </ScrollView>
        </View>
      )}
    </>
  )
}

const useLook = createLook({
  candidates: {
    position: 'absolute',
    left: 32,
    right: 32,
    zIndex: 1,
    borderRadius: 12,
    backgroundColor: '#fff',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.14)',
  },
  list: { maxHeight: 544 },
  candidate: { marginHorizontal: 24, paddingVertical: 26, borderBottomWidth: 1, borderColor: '#eee' },
  name: { fontSize: 26, color: '#000' },
})
