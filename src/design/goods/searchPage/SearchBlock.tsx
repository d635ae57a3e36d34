import type { ReactNode } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'

interface Props {
  title: string
  /** At the end of the title's row. */
  action?: ReactNode
  /** A line closes the block. */
  hasLine?: boolean
  children?: ReactNode
}

/** One of the blocks below the search input. */
export function SearchBlock({ title, action, hasLine = false, children }: Props) {
  const look = useLook()
  return (
    <View>
      <View style={look.head}>
        <Text role="heading" aria-level={2} style={look.title}>
          {title}
        </Text>
        {action}
      </View>
      {children}
      {hasLine && <View style={look.line} />}
    </View>
  )
}

const useLook = createLook({
  head: {
    height: 100,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 32,
    paddingRight: 32,
  },
  title: { fontSize: 36, fontWeight: '500', color: '#000' },
  line: { width: 686, height: 2, marginLeft: 32, marginTop: 16, backgroundColor: '#e3e3e3' },
})
