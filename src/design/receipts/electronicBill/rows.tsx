/*
 * Supplies the rows from which the sections of a bill are built. Amounts pass through `yuanText`
 * and end in `InfoItem`, which lays out title and value and leaves out a row without a value.
 * `FirstRows` shortens a long list and keeps its own open state, which it hands to `Fold`, so each
 * list opens and closes independently.
 */
import { type ReactNode, useState } from 'react'
import { Pressable, type StyleProp, Text, type TextStyle, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { yuanText } from '@/features/receipts/yuanText'
import { getImageUrlByGlobal } from '@/store/theme'

import { Separate } from './Paper'

/** A part of the paper, down to its perforation. */
export function Section({ title, children }: { title?: string; children: ReactNode }) {
  const look = useLook()
  return (
    <>
      <View style={look.section}>
        {title !== undefined && (
          <Text role="heading" style={look.heading}>
            {title}
          </Text>
        )}
        {children}
      </View>
      <Separate />
    </>
  )
}

interface InfoProps {
  title: string | null
  /** Without one the row is left out. Zero is a value. */
  value: ReactNode
  valueStyle?: StyleProp<TextStyle>
  /** Stands behind the value. */
  children?: ReactNode
}

export function InfoItem({ title, value, valueStyle, children }: InfoProps) {
  const look = useLook()
  // Null, undefined, false and an empty string all drop the row, along with any children. Zero is
  // falsy too and needs its own exception, or a count of 0 would vanish.
  if (!value && value !== 0) return null
  return (
    <View style={look.row}>
      <Text style={look.title}>{title}</Text>
      <Text style={[look.value, valueStyle]}>{value}</Text>
      {children}
    </View>
  )
}

interface AmountProps {
  title: string | null
  amount?: number | null
}

/**
 * Does not check the amount itself: where `yuanText` gives nothing, `InfoItem` leaves out the row.
 */
export const AmountItem = ({ title, amount }: AmountProps) => (
  <InfoItem title={title} value={yuanText(amount)} />
)

/** The sum at the foot of a section. */
export function TotalItem({ title, amount }: AmountProps) {
  const look = useLook()
  // Takes the formatted text apart so that its pieces can differ in size. The first character is
  // dropped, since the sign is drawn separately: `¥12.50` becomes `12` and `50`.
  const [integer, decimals] = yuanText(amount)?.slice(1).split('.') ?? []
  // The row must be dropped here. The fragment below is an object and thus truthy even with
  // nothing in it, so `InfoItem` would show a lone sign and point.
  if (!integer) return null
  const value = (
    <>
      <Text style={look.unit}>¥</Text>
      <Text style={look.integer}>{integer}</Text>
      <Text style={look.decimals}>.{decimals}</Text>
    </>
  )
  return <InfoItem title={title} value={value} />
}

export const Line = () => <View style={useLook().line} />

interface FoldProps {
  isOpen: boolean
  /**
   * Shown only while closed; an open fold reads `收起` whatever is given here.
   */
  label?: string
  onPress: () => void
}

/**
 * Controlled by its owner: a press only reports, and the arrow, the words and `aria-expanded` all
 * follow `isOpen`.
 */
export function Fold({ isOpen, label = '查看更多', onPress }: FoldProps) {
  const look = useLook()
  const picture = isOpen ? 'electronic-bill/arrow-up.png' : 'electronic-bill/arrow-down.png'
  return (
    <Pressable role="button" aria-expanded={isOpen} style={look.fold} onPress={onPress}>
      <Text style={look.foldLabel}>{isOpen ? '收起' : label}</Text>
      <Image source={getImageUrlByGlobal(picture)} accessibilityLabel="" style={look.arrow} />
    </Pressable>
  )
}

/**
 * With exactly three rows there is no fold. With four, three are shown and the fold brings out the
 * last.
 */
const FIRST_ROWS = 3

/** Three rows, and the others at a tap. */
export function FirstRows({ children }: { children: ReactNode[] }) {
  // The children are an array that is sliced and rendered as it is, so callers have to give each
  // row a key.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      {isOpen ? children : children.slice(0, FIRST_ROWS)}
      {children.length > FIRST_ROWS && <Fold isOpen={isOpen} onPress={() => setOpen(!isOpen)} />}
    </>
  )
}

/**
 * The value takes the width that the title leaves, and the title stops at 60%, so a long title
 * wraps and does not push the value out.
 */
const useLook = createLook({
  section: { gap: 20, paddingVertical: 24, paddingHorizontal: 32 },
  heading: { fontSize: 30, fontWeight: 'bold', color: '#000' },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  title: { maxWidth: '60%', marginRight: 20, fontSize: 26, color: '#666' },
  value: { flex: 1, fontSize: 26, color: '#000', textAlign: 'right' },
  unit: { fontSize: 24, fontWeight: 'bold' },
  integer: { fontSize: 44, fontWeight: 'bold' },
  decimals: { fontSize: 28, fontWeight: 'bold' },
  line: { height: 1, marginTop: 10, backgroundColor: '#e3e3e3' },
  fold: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 12 },
  foldLabel: { fontSize: 26, color: '#888' },
  arrow: { width: 28, height: 28 },
})
