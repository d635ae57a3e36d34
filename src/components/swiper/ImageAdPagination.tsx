import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'

import { createLook } from '../look'
import { Dots } from './Dots'

export enum ImageAdPaginationStyle {
  Dots,
  Counter,
  /** Dashes, beside the words that stand below the pictures. */
  Bar,
}

interface Props {
  entities: unknown[]
  currentIndex: number
  paginationStyle?: ImageAdPaginationStyle
}

/** Lies over the foot of a carousel and tells which of its pictures shows. */
export function ImageAdPagination({
  entities,
  currentIndex,
  paginationStyle = ImageAdPaginationStyle.Dots,
}: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  if (entities.length < 2) return null

  if (paginationStyle === ImageAdPaginationStyle.Counter)
    return (
      <View style={look.strip}>
        <Text style={look.counter}>
          {currentIndex + 1}/{entities.length}
        </Text>
      </View>
    )
  const isBar = paginationStyle === ImageAdPaginationStyle.Bar
  return (
    <Dots
      count={entities.length}
      current={currentIndex}
      style={isBar ? look.external : look.strip}
      dot={isBar ? look.dash : look.dot}
      currentDot={isBar ? { backgroundColor: primary } : look.currentDot}
    />
  )
}

const marks = {
  flexDirection: 'row',
  alignItems: 'center',
  pointerEvents: 'none',
  position: 'absolute',
} as const

const useLook = createLook({
  strip: { ...marks, left: 0, right: 0, bottom: 24, height: 48, justifyContent: 'center', gap: 12 },
  external: { ...marks, right: 32, bottom: 100, gap: 8 },
  dot: {
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
    boxShadow: '0 0 3px rgba(0, 0, 0, 0.2)',
  },
  currentDot: { width: 32, backgroundColor: '#fff' },
  dash: { width: 24, height: 4, backgroundColor: '#d9d9d9' },
  counter: {
    borderRadius: 12,
    paddingLeft: 8,
    paddingRight: 8,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    color: '#fff',
    fontSize: 18,
    lineHeight: 24,
  },
})
