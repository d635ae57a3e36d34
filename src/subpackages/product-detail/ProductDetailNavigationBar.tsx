import { type Ref, useImperativeHandle, useState } from 'react'

import { TabStrip } from '@/components/bars/TabStrip'
import { createLook } from '@/components/look'

export const TAB_BAR_HEIGHT = 88

/** The page steers the bar through these at every scroll event, and is itself not drawn again. */
export interface TabBarRef {
  setTabShow: (isShown: boolean) => void
  setTabIndex: (index: number) => void
}

interface Props {
  ref: Ref<TabBarRef>
  titles: string[]
  onSelect: (index: number) => void
}

/** Lies over the top of the page once that has been scrolled, with a tab for each section. */
export function ProductDetailNavigationBar({ ref, titles, onSelect }: Props) {
  const look = useLook()
  const [isShown, setTabShow] = useState(false)
  const [current, setTabIndex] = useState(0)
  useImperativeHandle(ref, () => ({ setTabShow, setTabIndex }), [])
  if (!isShown || titles.length < 2) return null
  return (
    <TabStrip
      tabs={titles.map((name, id) => ({ id, name }))}
      chosen={current}
      color="#007046"
      look={look}
      onChoose={onSelect}
    />
  )
}

const useLook = createLook({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 5,
    width: 750,
    height: TAB_BAR_HEIGHT,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderColor: '#eee',
    backgroundColor: '#fff',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 28, color: '#000' },
  chosenName: { color: '#000' },
  mark: { position: 'absolute', bottom: 0, width: 60, height: 4 },
})
