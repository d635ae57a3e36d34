import { useState } from 'react'
import { View } from 'react-native'

import { scaled } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import { createLook } from '../look'
import { ImagePlus } from './ImagePlus'

interface Props {
  src?: string | null
  /** A name, or a length on a screen that is 375 wide. */
  size?: 'mini' | 'small' | 'middle' | 'large' | number
}

/** A member's picture, with the default one until it is there. */
export function Avatar({ src, size = 'middle' }: Props) {
  const look = useLook()
  const [loaded, setLoaded] = useState<string>()
  const side = typeof size === 'number' ? scaled(size * 2) : 0

  return (
    <View style={typeof size === 'number' ? { width: side, height: side } : look[size]}>
      {(!src || loaded !== src) && (
        <ImagePlus src={getImageUrlByGlobal('default-avatar.png')} style={look.picture} />
      )}
      {!!src && <ImagePlus key={src} src={src} style={look.picture} onLoad={() => setLoaded(src)} />}
    </View>
  )
}

const useLook = createLook({
  mini: { width: 64, height: 64 },
  small: { width: 72, height: 72 },
  middle: { width: 96, height: 96 },
  large: { width: 128, height: 128 },
  picture: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, borderRadius: 64 },
})
