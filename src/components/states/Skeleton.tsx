import { memo, type ReactNode } from 'react'
import { View } from 'react-native'

import { useIsPageShown } from '@/platform/navigation/PageHost'

import { createLook } from '../look'
import { Pulse } from './Pulse'

interface Props {
  loading: boolean
  /** A shorter bar above the others. */
  title?: boolean
  /** How many bars. */
  row?: number
  children?: ReactNode
}

/** Pulsing grey bars in place of content that is still loading. */
export function Skeleton({ loading, children, ...bars }: Props) {
  return loading ? <Bars {...bars} /> : children
}

/** A page is drawn several times while it loads; its bars only once. */
const Bars = memo(function Bars({ title = false, row = 0 }: Pick<Props, 'title' | 'row'>) {
  const look = useLook()
  // A tab page that was never visited loads nothing, so its bars would never stop moving below the other pages.
  if (!useIsPageShown()) return null
  return (
    <View style={look.skeleton} role="progressbar" aria-label="加载中">
      <Pulse style={look.bars}>
        {title && <View style={[look.bar, look.title]} />}
        {Array.from({ length: row }, (_, index) => (
          <View key={index} style={look.bar} />
        ))}
      </Pulse>
    </View>
  )
})

const useLook = createLook({
  skeleton: {
    flex: 1,
    overflow: 'hidden',
    paddingVertical: 20,
    paddingHorizontal: 30,
    backgroundColor: '#fff',
  },
  bars: { gap: 20 },
  bar: { height: 24, borderRadius: 4, backgroundColor: '#f2f3f5' },
  title: { width: '40%' },
})
