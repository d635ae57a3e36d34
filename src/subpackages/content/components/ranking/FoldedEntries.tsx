import type { ReactNode } from 'react'
import { Pressable } from 'react-native'

import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  isExpanded: boolean
  onToggle: () => void
  children: ReactNode[]
}

/** The first of its entries, and an arrow that brings the others. */
export function FoldedEntries({ isExpanded, onToggle, children }: Props) {
  const look = useLook()
  const arrow = isExpanded ? 'theme/arrow_top.jpg' : 'theme/arrow_bottom.jpg'
  return (
    <>
      {isExpanded ? children : children.slice(0, 1)}
      {children.length > 1 && (
        <Pressable
          role="button"
          aria-label={isExpanded ? '收起' : '展开'}
          aria-expanded={isExpanded}
          hitSlop={8}
          style={look.toggle}
          onPress={onToggle}
        >
          <ImagePlus src={getImageUrlByGlobal(arrow)} mode="aspectFit" style={look.arrow} />
        </Pressable>
      )}
    </>
  )
}

const useLook = createLook({
  toggle: { height: 56, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 36, height: 36 },
})
