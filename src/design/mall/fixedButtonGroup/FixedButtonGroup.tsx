import { useEffect, useState } from 'react'
import { Animated, Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import type { PageType } from '@/common/enums/page'
import { ActionButtonType } from '@/common/enums/setting'
import { createLook } from '@/components/look'
import { useTransition } from '@/components/overlays/transition'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { isFarDown } from '@/page-shell/isFarDown'
import { scaled, useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import {
  type ActionButton,
  type ButtonGroupConfig,
  ButtonSize,
  getButtonIcon,
  getButtonName,
} from './buttons'
import { pressButton } from './pressButton'

interface Props {
  config?: ButtonGroupConfig
  /** Its width, in points, counts where `config` names no size. */
  buttonStyle?: { width?: number | string }
  pageType?: PageType
  /** How far the page has been scrolled. */
  scrollTop?: number
  onToTop?: () => void
  /** In place of the app's own way to the customer service. */
  onGotoThirdPartyCustomerService?: () => void
}

const OPEN_TIME = 5000
/** Of the menu, in design pixels. */
const PADDING = 12
const ITEM_WIDTH = 152

const sizes: Record<ButtonSize, number> = {
  [ButtonSize.Small]: 88,
  [ButtonSize.Base]: 112,
  [ButtonSize.Big]: 128,
}

/** Shortcuts that float over a page: a few in a column, more of them behind a menu button. */
export default function FixedButtonGroup({
  config = {},
  buttonStyle,
  pageType,
  scrollTop = 0,
  onToTop,
  onGotoThirdPartyCustomerService,
}: Props) {
  const look = useLook()
  const { width } = useWindow()
  const [isOpen, setOpen] = useState(false)
  const { shown, progress } = useTransition(isOpen)

  useEffect(() => {
    if (!isOpen) return
    const timer = setTimeout(() => setOpen(false), OPEN_TIME)
    return () => clearTimeout(timer)
  }, [isOpen])

  const { entities = [], staticEntities = [], subWinNum, controlIcon, size } = config
  const buttons = entities.filter(isVisible)
  const hasMenu = buttons.length > (subWinNum || 2)
  const fixed = staticEntities.filter(
    (button) => isVisible(button) && (button.type !== ActionButtonType.ToTop || isFarDown(scrollTop)),
  )
  const own = Number.parseFloat(String(buttonStyle?.width))
  const side = size ? scaled(sizes[size], width) : own || scaled(sizes.small, width)

  // Three to a row, and a hair to spare: phones would break a row that is filled exactly.
  const menuWidth = scaled(Math.min(buttons.length, 3) * ITEM_WIDTH + 2 * PADDING + 1, width)

  const ways = { pageType, onToTop, onGotoThirdPartyCustomerService }
  const draw = (button: ActionButton, index: number) => (
    <RoundButton
      key={index}
      label={getButtonName(button)}
      picture={getButtonIcon(button)}
      side={side}
      onPress={() => pressButton(button, ways)}
    />
  )

  return (
    <View style={[StyleSheet.absoluteFill, styles.untouched]}>
      {hasMenu && isOpen && (
        <Pressable
          accessible={false}
          aria-hidden
          style={StyleSheet.absoluteFill}
          onPress={() => setOpen(false)}
        />
      )}
      <View role="toolbar" style={look.container}>
        {hasMenu && shown && (
          <Animated.View
            style={[look.area, { width: menuWidth, opacity: progress, transform: [{ scale: progress }] }]}
          >
            {buttons.map((button, index) => (
              <Pressable
                key={index}
                role="button"
                style={({ pressed }) => [look.item, pressed && styles.pressed]}
                onPress={() => pressButton(button, ways)}
              >
                <ImagePlus src={getButtonIcon(button)} mode="aspectFit" style={look.itemIcon} />
                <Text numberOfLines={1} style={look.itemName}>
                  {getButtonName(button)}
                </Text>
              </Pressable>
            ))}
          </Animated.View>
        )}
        <View style={look.column}>
          {fixed.map(draw)}
          {hasMenu ? (
            <MenuButton
              isOpen={isOpen}
              controlIcon={controlIcon}
              side={side}
              opacity={progress.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] })}
              onPress={() => setOpen(!isOpen)}
            />
          ) : (
            buttons.map(draw)
          )}
        </View>
      </View>
    </View>
  )
}

const isVisible = ({ visible }: ActionButton) => visible !== false

interface ButtonProps {
  side: number
  onPress: () => void
}

function RoundButton({ label, picture, side, onPress }: ButtonProps & { label: string; picture: string }) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      aria-label={label}
      style={({ pressed }) => [look.round, { width: side, height: side }, pressed && styles.pressed]}
      onPress={onPress}
    >
      <ImagePlus src={picture} mode="aspectFit" style={styles.icon} />
    </Pressable>
  )
}

interface MenuButtonProps extends ButtonProps {
  isOpen: boolean
  controlIcon: ButtonGroupConfig['controlIcon']
  opacity: Animated.AnimatedInterpolation<number>
}

function MenuButton({ isOpen, controlIcon, side, opacity, onPress }: MenuButtonProps) {
  const own = controlIcon?.custom && (isOpen ? controlIcon.activeUrl : controlIcon.inactiveUrl)
  const usual = `floating-action-button/${isOpen ? 'menu-active' : 'menu'}.png`
  return (
    <Animated.View style={{ opacity }}>
      <Pressable
        role="button"
        aria-label={isOpen ? '收起快捷菜单' : '快捷菜单'}
        aria-expanded={isOpen}
        style={({ pressed }) => pressed && styles.pressed}
        onPress={onPress}
      >
        <ImagePlus src={own || getImageUrlByGlobal(usual)} style={{ width: side, height: side }} />
      </Pressable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  untouched: { pointerEvents: 'box-none' },
  pressed: { opacity: 0.4 },
  icon: { width: '54%', height: '54%' },
})

const floats: ViewStyle = { backgroundColor: '#fff', boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)' }

const useLook = createLook({
  /** High enough for the last lines of a page to be scrolled to below the buttons, and for a page's own button. */
  container: {
    position: 'absolute',
    right: 32,
    bottom: 350,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 20,
    pointerEvents: 'box-none',
  },
  column: { gap: 24, alignItems: 'center', pointerEvents: 'box-none' },
  round: { ...floats, borderRadius: 64, alignItems: 'center', justifyContent: 'center' },
  area: {
    ...floats,
    flexDirection: 'row',
    flexWrap: 'wrap',
    padding: PADDING,
    borderRadius: 24,
    transformOrigin: 'right bottom',
  },
  item: { width: ITEM_WIDTH, alignItems: 'center', paddingTop: 12, paddingBottom: 12, gap: 8 },
  itemIcon: { width: 64, height: 64 },
  itemName: { fontSize: 22, color: '#333' },
})
