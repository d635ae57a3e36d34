/*
 * Holds the building blocks that rows and cards share: logo, name, tags, place, way and marks
 * picture. Each takes the whole shop and decides for itself what to leave out when a value is
 * missing, so callers can place them without checks. `ShopWay` builds on `ShopPlace` and adds the
 * button for the map.
 */
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { openShopOnMap } from '@/features/merchants/openShopOnMap'
import { shopMapAddress } from '@/features/merchants/shopMapAddress'
import type { MerchantItem } from '@/services/merchants/storeGuide'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { salesText } from './shopTexts'

export interface ShopProps {
  shop: MerchantItem
}

/**
 * Both styles are applied after the defaults, so a caller need only name what differs.
 */
interface LogoProps extends ShopProps {
  style?: StyleProp<ViewStyle>
  salesStyle?: StyleProp<TextStyle>
}

/**
 * The `||` makes an empty `logoUrl` fall back to the default picture as well, not just a missing
 * one. The sales strip depends on `showSalesQuantity` alone, so it also shows for a shop with
 * nothing on sale yet, with the text for that case.
 */
export function ShopLogo({ shop, style, salesStyle }: LogoProps) {
  const look = useLook()
  return (
    <View style={[look.logo, style]}>
      <ImagePlus
        src={shop.logoUrl || getImageUrlByGlobal('default-merchant-logo.png')}
        mode="aspectFit"
        style={look.picture}
      />
      {!!shop.showSalesQuantity && (
        <Text numberOfLines={1} style={[look.sales, salesStyle]}>
          {salesText(shop)}
        </Text>
      )}
    </View>
  )
}

/** In a row that holds another control too, the name is the link. */
export function ShopName({ shop, onPress }: ShopProps & { onPress?: () => void }) {
  const look = useLook()
  // Without `onPress` the text has no link role either, and a press goes to whatever surrounds it.
  return (
    <Text suppressHighlighting role={onPress && 'link'} numberOfLines={1} style={look.name} onPress={onPress}>
      {shop.merchantName}
    </Text>
  )
}

export function ShopTags({ shop, color }: ShopProps & { color?: string }) {
  const look = useLook()
  // The theme colour is the fallback when no `color` is passed. It is read before the early
  // return, as hooks must run on every render.
  const { primary } = useThemeTones()
  // Covers null, missing and empty tags, so that no empty block leaves its top margin behind.
  if (!shop.tags?.length) return null
  return (
    <View style={look.tags}>
      {drawRows(shop.tags, ({ id, name }) => (
        <Text
          key={id}
          numberOfLines={1}
          style={[look.tag, { color: color ?? primary, borderColor: color ?? primary }]}
        >
          {name}
        </Text>
      ))}
    </View>
  )
}

export function ShopPlace({ shop }: ShopProps) {
  const look = useLook()
  // Without an address the pin is left out, but the view stays. In `ShopWay` it is the first of
  // two children, and without it the map button would move from the right edge to the left.
  return (
    <View style={look.place}>
      {!!shop.floorAddress && (
        <ImagePlus src={getImageUrlByGlobal('merchant-guide/position.png')} style={look.icon} />
      )}
      <Text numberOfLines={1} style={look.address}>
        {shop.floorAddress}
      </Text>
    </View>
  )
}

/** Where the shop is, and the way there on the indoor map. */
export function ShopWay({ shop }: ShopProps) {
  const look = useLook()
  // True when the mall names an indoor map provider or when an address can be built for this shop.
  const hasMap = useStore(
    ({ subsite, tenant }) =>
      !!subsite.entity?.indoorMapProvider || !!shopMapAddress(shop.sid, subsite.entity, tenant.entity?.web),
  )
  // The button needs both a map and the shop's `sid`, since `sid` is all that `openShopOnMap` is
  // given.
  return (
    <View style={look.way}>
      <ShopPlace shop={shop} />
      {!!shop.sid && hasMap && (
        <Pressable role="button" hitSlop={13} style={look.entrance} onPress={() => openShopOnMap(shop.sid)}>
          <ImagePlus src={getImageUrlByGlobal('icon-navigation2x.png')} style={look.icon} />
          <Text style={look.address}>到这去</Text>
        </Pressable>
      )}
    </View>
  )
}

export function MerchantGuideMarksImage({ shop }: ShopProps) {
  const look = useLook()
  if (!shop.logoMiniPicUrl) return null
  // The URL is the key, so another picture mounts a new image and takes over no state from the
  // last one.
  return <ImagePlus key={shop.logoMiniPicUrl} src={shop.logoMiniPicUrl} mode="widthFix" style={look.marks} />
}

/**
 * `overflow: 'hidden'` on the logo cuts the sales strip, which lies across its bottom edge, to the
 * rounded corners.
 */
const useLook = createLook({
  logo: { width: 136, height: 136, borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  sales: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    fontSize: 22,
    lineHeight: 32,
    textAlign: 'center',
    color: '#fff',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  name: { fontSize: 28, lineHeight: 40, fontWeight: 500, color: '#000' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10 },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    fontSize: 18,
    lineHeight: 30,
  },
  way: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginTop: 14 },
  place: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  entrance: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 32, height: 32 },
  address: { flexShrink: 1, fontSize: 24, lineHeight: 36, color: '#999' },
  marks: { width: 330, maxWidth: '100%', marginTop: 14, borderRadius: 8 },
})
