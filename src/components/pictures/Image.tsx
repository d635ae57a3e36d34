import { Image as Picture, type ImageProps } from 'expo-image'
import { useState } from 'react'

import { useNetworkReturn } from '@/platform/device/useNetworkReturn'

/** A picture as `expo-image` shows it. If it could not be loaded, it is asked for again with the next network. */
export function Image({ onError, ...props }: ImageProps) {
  const [{ attempt, failed }, setLoad] = useState({ attempt: 0, failed: false })
  useNetworkReturn(() => setLoad({ attempt: attempt + 1, failed: false }), failed)
  return (
    <Picture
      key={attempt}
      {...props}
      onError={(event) => {
        onError?.(event)
        setLoad({ attempt, failed: true })
      }}
    />
  )
}
