import { useState } from 'react'

import { TabStrip } from '@/components/bars/TabStrip'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

interface Props {
  tabName?: { label: string; id: string }[] | null
  onSelected?: (index: number) => void
}

/** Jumps between the sections of a long page. */
export function CouponTagList({ tabName, onSelected }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const [currentIndex, setTabIndex] = useState(0)
  if (!tabName?.length) return null

  function onInternalSelect(index: number) {
    setTabIndex(index)
    onSelected?.(index)
  }

  return (
    <TabStrip
      tabs={tabName.map(({ label }, index) => ({ id: index, name: label }))}
      chosen={currentIndex}
      color={isSimple ? '#000' : primary}
      look={look}
      onChoose={onInternalSelect}
    />
  )
}

const useLook = createLook(
  {
    strip: {
      height: 88,
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      borderBottomWidth: 1,
      borderColor: '#e9e9e9',
      backgroundColor: '#fff',
    },
    tab: { width: '25%', alignItems: 'center', justifyContent: 'center' },
    name: { fontSize: 28, color: '#333' },
    chosenName: {},
    mark: { position: 'absolute', bottom: 0, width: 140, height: 4 },
  },
  {
    strip: { borderColor: 'transparent', backgroundColor: 'transparent' },
    chosenName: { color: '#333' },
    mark: { bottom: 8, width: 8, height: 8, borderRadius: 4 },
  },
)
