import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

const forms = {
  city: { lines: 2, backgroundColor: '#fff', isTinted: true },
  tag: { lines: 1, backgroundColor: '#fff', isTinted: true },
  floor: { lines: 1, backgroundColor: '#f6f6f6', isTinted: true },
  category: { lines: 2, backgroundColor: '#f6f6f6', isTinted: false },
}

interface Props {
  entries: { id: number; name: string }[]
  activeId?: number
  /** Not called for the entry that is chosen already. */
  onChange: (id: number) => void
  form: keyof typeof forms
}

/** The column at the left of a page. The chosen entry reads as joined to what stands at its right. */
export function SideColumn({ entries, activeId, onChange, form }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { lines, backgroundColor, isTinted } = forms[form]
  const activeName = isTinted ? { color } : look.bold
  const active = entries.findIndex(({ id }) => id === activeId)
  const places =
    active < 0 ? {} : { [active - 1]: look.above, [active]: look.active, [active + 1]: look.below }
  return (
    <ScrollArea role="tablist" style={look.column} contentContainerStyle={look.entries}>
      {entries.map(({ id, name }, index) => (
        <Pressable
          key={id}
          role="tab"
          aria-selected={index === active}
          style={[look.entry, { backgroundColor }, places[index]]}
          onPress={() => index !== active && onChange(id)}
        >
          {index === active && <View style={[look.mark, { backgroundColor: color }]} />}
          <Text numberOfLines={lines} style={[look.name, look[form], index === active && activeName]}>
            {name}
          </Text>
        </Pressable>
      ))}
      <View style={[look.rest, { backgroundColor }, places[entries.length]]} />
    </ScrollArea>
  )
}

const clear = { backgroundColor: 'transparent' }

const useLook = createLook(
  {
    column: { flexGrow: 0, flexShrink: 0, width: 168, backgroundColor: '#fff' },
    entries: { flexGrow: 1 },
    entry: { height: 100, justifyContent: 'center', paddingHorizontal: 16 },
    rest: { flexGrow: 1 },
    active: clear,
    above: { borderBottomRightRadius: 16 },
    below: { borderTopRightRadius: 16 },
    mark: { position: 'absolute', left: 0, top: 34, width: 6, height: 32, borderRadius: 3 },
    name: { fontSize: 26, textAlign: 'center', color: '#000' },
    bold: { fontWeight: 500, color: '#000' },
    city: { fontSize: 28 },
    tag: {},
    floor: {},
    category: { color: '#666' },
  },
  { column: clear },
)
