import { useState } from 'react'

import { TabStrip } from '@/components/bars/TabStrip'
import { createLook } from '@/components/look'

const tabs = [
  { id: 'notices', name: '活动须知' },
  { id: 'introduction', name: '活动详情' },
] as const

export type Section = (typeof tabs)[number]['id']

export function ActivityNavigationBar({ onSelected }: { onSelected: (section: Section) => void }) {
  const look = useLook()
  const [chosen, choose] = useState<Section>('notices')

  function select(section: Section) {
    choose(section)
    onSelected(section)
  }

  return <TabStrip tabs={tabs} chosen={chosen} color="#007046" look={look} onChoose={select} />
}

const useLook = createLook({
  strip: { height: 118, flexDirection: 'row', justifyContent: 'space-evenly', backgroundColor: '#fff' },
  tab: { width: '25%', alignItems: 'center', justifyContent: 'center', rowGap: 10 },
  name: { fontSize: 30, color: '#000' },
  chosenName: { fontWeight: 500, color: '#000' },
  mark: { width: 60, height: 8, borderRadius: 4 },
})
