import type { ReactNode } from 'react'
import { Text, View } from 'react-native'
import Svg, { Line } from 'react-native-svg'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** The file of the paper that it is printed on. */
  paper: string
  title: string | null
  subtitle: string | null
  /** The code, and what stands under it. */
  children: ReactNode
}

/** What a member holds up at the desk: a head, a line to tear along, and a code. */
export function CodeTicket({ paper, title, subtitle, children }: Props) {
  const look = useLook()
  return (
    <View style={look.ticket}>
      <BackgroundImage src={getImageUrlByGlobal(paper)} resizeMode="stretch" />
      <View style={look.head}>
        <Text role="heading" numberOfLines={1} style={look.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={look.subtitle}>
          {subtitle}
        </Text>
      </View>
      {/* iOS cannot dash one side of a border. */}
      <Svg width="86%" height={2} style={look.tear}>
        <Line x1="0" y1="1" x2="100%" y2="1" stroke="#cccccc" strokeDasharray="5 4" />
      </Svg>
      <View style={look.body}>{children}</View>
    </View>
  )
}

const useLook = createLook({
  ticket: { width: 570, height: 718, alignItems: 'center' },
  head: { width: '100%', height: 188, justifyContent: 'center', gap: 14, paddingHorizontal: 40 },
  title: { fontSize: 34, fontWeight: 600, color: '#111111', textAlign: 'center' },
  subtitle: { fontSize: 26, color: '#999999', textAlign: 'center' },
  // Positioned, or the browser would draw the paper over it.
  tear: { position: 'relative' },
  body: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', gap: 12 },
})
