import { useState } from 'react'
import { Pressable, type TextStyle, View, type ViewStyle } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { StickyScrollViewItem } from '@/components/lists/StickyScrollViewItem'
import { createLook } from '@/components/look'
import { BackgroundImage, formatSrc } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Linked } from '@/design/shared/Linked'
import { getImageUrlByGlobal } from '@/store/theme'

import { Drawer, type HeaderLink } from './Drawer'
import { HeaderSearch, type SearchSettings } from './HeaderSearch'
import { StoreSwitch, type StoreSwitchIcon } from './StoreSwitch'

/** What stands in the middle. */
export enum MainEnum {
  StoresSwitch,
  /** Nothing. */
  LBSLocation,
  Search,
}

export enum DrawerSwitchEnum {
  On = 'on',
  Off = 'off',
}

export enum Position {
  Scroll,
  /** The header stays at the top while the page scrolls. */
  Fixed,
}

interface Props {
  main?: MainEnum
  buttons?: HeaderLink[]
  drawerSwitch?: DrawerSwitchEnum
  drawer?: HeaderLink[]
  search?: SearchSettings | null
  position?: Position
  /** Its lengths are those of the screen, not of the design. */
  style?: ViewStyle & Pick<TextStyle, 'color'> & { backgroundImage?: string }
  icon?: StoreSwitchIcon
}

/** The top of a mall's home page: which mall it is or what to search for, and the links that members need most. */
export default function StoreHeader({
  main = MainEnum.StoresSwitch,
  buttons = [],
  drawerSwitch = DrawerSwitchEnum.Off,
  drawer = [],
  search,
  position = Position.Fixed,
  style = {},
  icon,
}: Props) {
  const look = useLook()
  const [drawerShow, setDrawerShow] = useState(false)
  const [hotWord, setHotWord] = useState(0)
  const { color = '#000000', backgroundImage, ...frame } = style
  const hasDrawer = drawerSwitch !== DrawerSwitchEnum.Off
  return (
    <>
      <StickyScrollViewItem stickyEnabled={position === Position.Fixed}>
        <View style={frame}>
          <BackgroundImage src={backgroundImage} />
          <View style={look.bar}>
            {hasDrawer && (
              <Pressable
                role="button"
                aria-label="菜单"
                style={[look.button, look.drawerButton]}
                onPress={() => setDrawerShow(true)}
              >
                <ImagePlus src={getImageUrlByGlobal('menu.svg')} style={look.icon} />
              </Pressable>
            )}
            <View style={look.middle}>
              {main === MainEnum.StoresSwitch && (
                <StoreSwitch icon={icon} color={color} isApart={buttons.length > 0} />
              )}
              {main === MainEnum.Search && <HeaderSearch {...search} first={hotWord} onChange={setHotWord} />}
            </View>
            {drawRows(buttons, ({ picture, name, operator }, index) => (
              <Linked key={index} operator={operator} label={name} style={look.button}>
                <ImagePlus src={picture && formatSrc(picture)} style={look.icon} />
              </Linked>
            ))}
          </View>
        </View>
      </StickyScrollViewItem>
      {hasDrawer && <Drawer entries={drawer} visible={drawerShow} onClose={() => setDrawerShow(false)} />}
    </>
  )
}

const useLook = createLook({
  bar: { flexDirection: 'row', alignItems: 'center', height: 88, paddingLeft: 32, paddingRight: 32 },
  middle: { flex: 1 },
  /** A finger needs more than the picture: each button takes half the room to its neighbours. */
  button: {
    width: 76,
    height: 88,
    marginLeft: 14,
    marginRight: -14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  drawerButton: { marginLeft: -14, marginRight: 10 },
  icon: { width: 48, height: 48 },
})
