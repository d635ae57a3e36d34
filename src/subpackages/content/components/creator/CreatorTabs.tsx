import { TabStrip } from '@/components/bars/TabStrip'
import { createLook } from '@/components/look'

interface Props<Id> {
  tabs: { id: Id; name: string }[]
  current: Id
  mark: 'dot' | 'bar'
  onChange: (id: Id) => void
}

export function CreatorTabs<Id extends string | number>({ tabs, current, mark, onChange }: Props<Id>) {
  const look = useLook()
  return (
    <TabStrip
      tabs={tabs}
      chosen={current}
      color="#000"
      look={{ ...look, mark: look[mark] }}
      onChoose={onChange}
    />
  )
}

const useLook = createLook(
  {
    strip: { flexDirection: 'row', borderBottomWidth: 1, borderColor: '#000', backgroundColor: '#fff' },
    tab: { flex: 1, minHeight: 96, alignItems: 'center', justifyContent: 'center', gap: 8, paddingTop: 8 },
    name: { fontSize: 28, color: '#999999' },
    chosenName: { fontWeight: 'bold' },
    dot: { width: 8, height: 8, borderRadius: 4 },
    bar: { width: 48, height: 6, borderRadius: 3 },
  },
  { strip: { backgroundColor: 'transparent' } },
)
