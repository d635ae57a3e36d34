import { Pressable, StyleSheet, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { type DesignedLink, followLink } from '@/design/shared/Linked'
import type { Params } from '@/platform/navigation/url'
import { scaled, useWindow } from '@/platform/window'
import { changeSubsiteByRouterId } from '@/session/mall/requestedSubsite'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'

import { isLinkToPage } from './isLinkToPage'

interface Item {
  id: number
  name?: string
  icon: string
  activeIcon: string
  enabled: boolean
  operator?: DesignedLink
}

interface Props {
  entities?: Item[]
  style?: {
    backgroundColor?: string
    backgroundImage?: string
    /** Design pixels above the items. */
    paddingTop?: number
    /** "fixed": the bar floats over the page. */
    position?: string
  }
  /** The page that the bar stands on. */
  path?: string
  params?: Params
  /** The mall that the items lead into. */
  targetSubsiteId?: string
}

/** The bar at the foot of the tab pages, and of aggregation pages. */
export default function StandardTabBar({
  entities = [],
  style = {},
  path = '',
  params = {},
  targetSubsiteId,
}: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const { insets } = useWindow()
  const { backgroundColor, backgroundImage, paddingTop = 0, position } = style

  const background = { backgroundColor: backgroundColor || backgroundImage ? backgroundColor : '#fff' }
  const docked = {
    paddingTop: scaled(paddingTop),
    paddingBottom: insets.bottom,
    borderTopWidth: StyleSheet.hairlineWidth,
  }
  const floating = { bottom: scaled(32) + insets.bottom }
  const isFloating = position === 'fixed'

  async function open({ operator }: Item) {
    if (!operator) return
    if (targetSubsiteId) await changeSubsiteByRouterId(targetSubsiteId)
    await followLink(operator)
  }

  function press(item: Item, isActive: boolean) {
    // Without the mall that it leads into, the item leads nowhere.
    if (!isActive) open(item).catch(() => undefined)
    Sensors.track(SensorsEvent.HomepageFuncClick, {
      user_orgname: describeSubsite().name,
      homepage_func_type: `“${item.name?.trim() ?? ''}”底部导航`,
    })
  }

  return (
    <View
      role="tablist"
      style={[look.bar, background, isFloating ? [look.floating, floating] : [look.docked, docked]]}
    >
      <BackgroundImage src={backgroundImage} />
      {drawRows(
        entities.filter(({ enabled }) => enabled),
        (item, index) => {
          const link = item.operator?.params
          const isActive = !!link && isLinkToPage(link, { path, params })
          return (
            <Pressable
              key={index}
              testID={link ? `tab-${link.target}` : undefined}
              role="tab"
              aria-selected={isActive}
              style={look.item}
              onPress={() => press(item, isActive)}
            >
              <ImagePlus src={isActive ? item.activeIcon : item.icon} style={look.icon} />
              <Text numberOfLines={1} style={[look.name, isActive && { color: primary }]}>
                {item.name}
              </Text>
            </Pressable>
          )
        },
      )}
    </View>
  )
}

const useLook = createLook({
  bar: { flexDirection: 'row', overflow: 'hidden' },
  docked: { borderTopColor: '#e3e3e3' },
  floating: {
    position: 'absolute',
    left: 32,
    right: 32,
    height: 120,
    borderRadius: 60,
    alignItems: 'center',
    boxShadow: '2px 0 30px rgba(0, 0, 0, 0.15)',
  },
  item: { flex: 1, height: 100, alignItems: 'center', justifyContent: 'center', gap: 10 },
  icon: { width: 48, height: 48 },
  name: { fontSize: 20, fontWeight: 400, color: '#000' },
})
