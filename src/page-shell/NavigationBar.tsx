import { use, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { getNavBarHeight } from '@/common/pure/layout'
import { createLook } from '@/components/look'
import { PageBackgroundContext } from '@/components/pictures/pageBackground'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { isTabRoute } from '@/platform/navigation/pageTable'
import { getCurrentPages, switchTab } from '@/platform/navigation/router'
import { useWindow } from '@/platform/window'
import { getHomePathByTenant } from '@/store/tenant'

import { Chevron } from './Chevron'
import { ShareControl } from './ShareControl'
import type { NavigationBarProps } from './themedPage'
import { useGoBack } from './useGoBack'

const isWhite = (color: unknown) => /^#f{3}(f{3})?$/i.test(String(color))

/** The title of the page, the way out of it (back, or home where there is nothing to go back to), and to a friend. */
export function NavigationBar({
  title,
  customStyle,
  customOptions,
  color = '#000',
  share,
}: NavigationBarProps) {
  const look = useLook()
  const { insets } = useWindow()
  const page = usePageInstance()
  const [isBottom] = useState(() => getCurrentPages()[0]?.key === page.key)

  const { backgroundImageSource, isOfTheme } = use(PageBackgroundContext)
  const given =
    customOptions?.navigationBarBackgroundColor ??
    customStyle?.backgroundColor ??
    page.config.navigationBarBackgroundColor
  // A white bar would cut off the theme's picture.
  const isClear = !!backgroundImageSource && (!given || (isOfTheme && isWhite(given)))
  return (
    <View
      style={[
        look.bar,
        { height: getNavBarHeight(), paddingTop: insets.top },
        customOptions?.navigationBarPosition === 'absolute' && look.overPage,
        customStyle,
        { backgroundColor: isClear ? 'transparent' : given || '#fff' },
      ]}
    >
      <View style={look.side}>
        {!isTabRoute(page.route) &&
          (isBottom ? <HomeControl color={color} /> : <BackControl color={color} />)}
      </View>
      <Text role="heading" numberOfLines={1} style={[look.title, { color }]}>
        {title ?? page.config.navigationBarTitleText}
      </Text>
      <View style={look.side}>{share && <ShareControl color={color} />}</View>
    </View>
  )
}

function BackControl({ color }: { color: string }) {
  const look = useLook()
  const goBack = useGoBack()
  return (
    <Pressable role="button" aria-label="返回" style={look.control} onPress={goBack}>
      <Chevron points="left" color={color} />
    </Pressable>
  )
}

function HomeControl({ color }: { color: string }) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      aria-label="返回首页"
      style={look.control}
      onPress={() => void switchTab({ url: getHomePathByTenant() })}
    >
      <View style={look.home}>
        <Chevron points="up" color={color} />
        <View style={[look.walls, { borderColor: color }]} />
      </View>
    </Pressable>
  )
}

const useLook = createLook({
  bar: { flexDirection: 'row', alignItems: 'center', width: '100%', zIndex: 1 },
  overPage: { position: 'absolute', top: 0, left: 0 },
  side: { width: 96, height: '100%' },
  control: { flex: 1, paddingLeft: 36, justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: 34 },
  home: { width: 32, alignItems: 'center' },
  walls: { width: 20, height: 16, marginTop: -10, borderWidth: 3, borderTopWidth: 0 },
})
