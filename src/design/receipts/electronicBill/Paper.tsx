import type { ReactNode } from 'react'
import { View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { scaled, useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import { RepeatBackground } from './RepeatBackground'

const pictureOf = (name: string) => getImageUrlByGlobal(`electronic-bill/${name}.png`)

function Tiles({ name, direction }: { name: string; direction?: 'horizontal' }) {
  // Between tiles of a broken size the ground would show through.
  const side = Math.ceil(scaled(30, useWindow().width))
  return (
    <RepeatBackground source={pictureOf(name)} direction={direction} imageWidth={side} imageHeight={side} />
  )
}

function Strip({ left, middle, right }: Record<'left' | 'middle' | 'right', string>) {
  const look = useLook()
  return (
    <View style={look.strip}>
      <Image source={pictureOf(left)} accessibilityLabel="" contentFit="fill" style={look.end} />
      <View style={look.middle}>
        <Tiles name={middle} direction="horizontal" />
      </View>
      <Image source={pictureOf(right)} accessibilityLabel="" contentFit="fill" style={look.end} />
    </View>
  )
}

const DetailHeader = () => <Strip left="header-left" middle="header-repeat" right="header-right" />

/** The perforation between two parts of the paper. */
export const Separate = () => <Strip left="separate-left" middle="separate" right="separate-right" />

function DetailBottom() {
  const look = useLook()
  return (
    <View style={look.bottom}>
      <Image source={pictureOf('bottom')} accessibilityLabel="" contentFit="fill" style={look.zigZag} />
    </View>
  )
}

/** A strip of till paper, torn off at both ends. */
export function Paper({ children }: { children: ReactNode }) {
  const look = useLook()
  return (
    <View style={look.paper}>
      <DetailHeader />
      <View style={look.content}>
        <Tiles name="page-background" />
        {children}
        <DetailBottom />
      </View>
    </View>
  )
}

const useLook = createLook({
  paper: { marginTop: 24, marginHorizontal: 30, marginBottom: 80 },
  content: { marginTop: -1 },
  strip: { flexDirection: 'row', height: 30 },
  end: { width: 13, height: 30 },
  // Pieces that only touch would show a hairline of the ground between them.
  middle: { flex: 1, marginHorizontal: -1 },
  bottom: { height: 30, backgroundColor: '#f1f1f1' },
  zigZag: { width: '100%', height: 75, marginTop: -1 },
})
