import { Pressable } from 'react-native'

import { useTouchArea } from '@/components/hooks/useTouchArea'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { scaled, useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  /** A file of the global picture store. */
  name: string
  /** In design pixels. */
  size?: number
  tintColor?: string
}

export function Icon({ name, size = 28, tintColor }: Props) {
  const side = scaled(size, useWindow().width)
  return (
    <ImagePlus
      src={getImageUrlByGlobal(name)}
      mode="aspectFit"
      tintColor={tintColor}
      style={{ width: side, height: side, flexShrink: 0 }}
    />
  )
}

export function IconButton({ label, onPress, ...icon }: Props & { label: string; onPress: () => void }) {
  return (
    <Pressable role="button" aria-label={label} {...useTouchArea()} onPress={() => onPress()}>
      <Icon {...icon} />
    </Pressable>
  )
}
