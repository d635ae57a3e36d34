import type { ReactNode } from 'react'
import { Pressable, Text } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { getImageUrlByGlobal } from '@/store/theme'

import type { Option } from './ChipPanel'

interface Props {
  list: Option[]
  activeId?: number
  onChange: (id: number) => void
  isBrand?: boolean
  /** Below the tags. */
  children?: ReactNode
}

/** The tags at the left of the three-column layout, and of the brand page. */
export function TagColumn({ list, activeId, onChange, isBrand, children }: Props) {
  const [plainLook, brandLook] = [usePlainLook(), useBrandLook()]
  const look = isBrand ? brandLook : plainLook
  const { primary } = useThemeTones()
  return (
    <ScrollArea role="tablist" style={look.column}>
      {drawRows(list, ({ id, name }) => {
        const isActive = id === activeId
        return (
          <Pressable
            key={id}
            role="tab"
            aria-selected={isActive}
            style={[look.entry, isActive && [look.active, { borderLeftColor: primary }]]}
            onPress={() => !isActive && onChange(id)}
          >
            {isActive && isBrand && (
              <BackgroundImage
                src={getImageUrlByGlobal('merchant-guide/merchant-guide-brand-active.png')}
                resizeMode="contain"
                style={brandLook.picture}
              />
            )}
            <Text numberOfLines={1} style={[look.name, isActive && [look.activeName, { color: primary }]]}>
              {name}
            </Text>
          </Pressable>
        )
      })}
      {children}
    </ScrollArea>
  )
}

const usePlainLook = createLook({
  column: { flexGrow: 0, flexShrink: 0, width: 158, paddingTop: 18, backgroundColor: '#fcfcfc' },
  entry: {
    height: 82,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#f9f9f9',
    opacity: 0.66,
  },
  active: { borderLeftWidth: 6, backgroundColor: '#fff', opacity: 1 },
  name: { fontSize: 24, textAlign: 'center', color: '#000' },
  activeName: { fontWeight: 500 },
})

const useBrandLook = createLook({
  column: { flexGrow: 0, flexShrink: 0, width: 168, backgroundColor: '#fff' },
  entry: { height: 90, justifyContent: 'center', paddingTop: 30 },
  active: {},
  picture: { top: 30 },
  name: { fontSize: 26, textAlign: 'center', color: '#666' },
  activeName: { fontSize: 32, fontWeight: 500 },
})
