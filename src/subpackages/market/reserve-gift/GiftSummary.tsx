import { StyleSheet, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'

interface Props {
  name: string | null
  nameLines?: number
  /** One line each; what is not known has none. */
  facts: (string | false)[]
  imageUrl?: string | null
  /** Lies along the picture's lower edge. */
  label?: string | null
  labelColor?: string
  /** A smaller picture, for a sheet. */
  compact?: boolean
}

/** A gift's name and facts, with its picture at the right. */
export function GiftSummary({ name, nameLines = 2, facts, imageUrl, label, labelColor, compact }: Props) {
  const look = useLook()
  return (
    <View style={look.row}>
      <View style={look.texts}>
        <Text numberOfLines={nameLines} style={look.name}>
          {name}
        </Text>
        {facts.map(
          (fact) =>
            fact && (
              <Text key={fact} numberOfLines={1} style={look.fact}>
                {fact}
              </Text>
            ),
        )}
      </View>
      <View style={[look.picture, compact && look.compact]}>
        <Cover src={imageUrl} style={StyleSheet.absoluteFill} />
        {!!label && (
          <Text numberOfLines={1} style={[look.label, !!labelColor && { backgroundColor: labelColor }]}>
            {label}
          </Text>
        )}
      </View>
    </View>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', gap: 24 },
  texts: { flex: 1, gap: 6 },
  name: { marginBottom: 'auto', fontSize: 30, lineHeight: 42, fontWeight: 500, color: '#111111' },
  fact: { fontSize: 24, lineHeight: 34, color: '#888888' },
  picture: {
    width: 196,
    height: 196,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#eeeeee',
    borderRadius: 12,
    backgroundColor: '#f6f6f6',
  },
  compact: { width: 140, height: 140 },
  label: {
    fontSize: 20,
    lineHeight: 32,
    textAlign: 'center',
    color: '#fff',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
})
