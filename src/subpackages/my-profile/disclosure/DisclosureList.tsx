import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { appRouter } from '@/platform/navigation/appRouter'

import { ScrollViewFlex } from '../ScrollViewFlex'

/** A text, or what draws the cell. */
type Cell = string | null | (() => ReactNode)

/** One kind of information that the app collects. */
export interface DisclosureItem {
  title: string
  purpose?: Cell
  scenario?: Cell
  collected?: Cell
  content?: Cell
}

const rows = [
  ['purpose', '使用目的'],
  ['scenario', '使用场景'],
  ['collected', '收集情况'],
  ['content', '信息内容'],
] as const

export function DisclosureList({ items }: { items: DisclosureItem[] }) {
  const look = useLook()
  return (
    <ScrollViewFlex style={look.list}>
      {items.map((item) => (
        <DisclosureCardItem key={item.title} item={item} />
      ))}
    </ScrollViewFlex>
  )
}

function DisclosureCardItem({ item }: { item: DisclosureItem }) {
  const look = useLook()
  return (
    <View style={look.card}>
      <Text role="heading" style={look.title}>
        {item.title}
      </Text>
      {rows.map(([name, label]) => {
        const cell = item[name]
        return (
          <View key={name} style={look.row}>
            <Text style={[look.text, look.label]}>{label}</Text>
            <View style={look.value}>
              {typeof cell === 'function' ? cell() : <Text style={look.text}>{cell}</Text>}
            </View>
          </View>
        )
      })}
    </View>
  )
}

/** A cell that leads to the page on which the information stands. */
export const linkCell = (label: string, url: string) => () => <DisclosureLink label={label} url={url} />

function DisclosureLink({ label, url }: { label: string; url: string }) {
  const look = useLook()
  return (
    <Text role="link" style={[look.text, look.link]} onPress={() => appRouter.navigateTo({ url })}>
      {label}
    </Text>
  )
}

const useLook = createLook({
  list: { padding: 24, backgroundColor: '#f6f6f6' },
  card: { marginBottom: 24, padding: 24, borderRadius: 18, backgroundColor: '#fff' },
  title: { fontSize: 32, lineHeight: 48, fontWeight: '500', color: '#000' },
  row: { flexDirection: 'row', marginTop: 16 },
  text: { fontSize: 26, lineHeight: 38, color: '#000' },
  label: { width: 160, color: '#999' },
  value: { flex: 1 },
  link: { color: '#ed2929', textDecorationLine: 'underline' },
})
