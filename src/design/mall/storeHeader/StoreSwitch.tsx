import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { openStoreSelection } from '@/design/shared/openStoreSelection'
import { trackHomeFunction } from '@/design/shared/trackTaps'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

export interface StoreSwitchIcon {
  iconSwitch?: 'on' | 'off'
  /** In place of the usual one. */
  picture?: string
}

interface Props {
  icon?: StoreSwitchIcon
  color?: unknown
  /** A line sets it off from what stands at its right. */
  isApart: boolean
}

/** The name of the current mall, which opens the choice of another one. */
export function StoreSwitch({ icon, color, isApart }: Props) {
  const look = useLook()
  const name = useStore((state) => state.subsite.entity?.subsiteName)
  const hasIcon = icon?.iconSwitch !== 'off'

  function choose() {
    if (openStoreSelection()) trackHomeFunction('门店按钮')
  }

  return (
    <Pressable
      role="button"
      aria-label={`切换门店，当前为${name ?? ''}`}
      style={[look.store, isApart && look.apart]}
      onPress={choose}
    >
      {hasIcon && <Image source={icon?.picture ?? getImageUrlByGlobal('location.svg')} style={look.icon} />}
      <Text numberOfLines={1} style={[look.name, hasIcon && look.afterIcon, { color: color as string }]}>
        {name}
      </Text>
      <Image source={getImageUrlByGlobal('dropdown.svg')} style={look.arrow} />
      {isApart && <View style={look.line} />}
    </Pressable>
  )
}

const useLook = createLook({
  store: { height: 88, flexDirection: 'row', alignItems: 'center' },
  apart: { paddingRight: 26 },
  icon: { width: 40, height: 40 },
  name: { flexShrink: 1, fontSize: 32 },
  afterIcon: { paddingLeft: 16 },
  arrow: { width: 32, height: 32 },
  line: { position: 'absolute', right: 0, width: 2, height: 32, backgroundColor: '#e3e3e3' },
})
