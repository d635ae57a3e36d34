/*
 * Draws a shop as a tall tile or as a flat card with a consult button, both built from the shared
 * shop parts. They differ in who takes the press: the tile opens the shop anywhere but on its
 * inner controls, while the card splits into a link and a button side by side.
 */
import { Pressable, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { openShop } from '@/features/merchants/openShop'
import { phonePlatform } from '@/platform/phonePlatform'

import { ShopLogo, ShopName, type ShopProps, ShopTags, ShopWay } from './shopParts'
import { categoriesAndFloor } from './shopTexts'

/** A shop in the grid of the simple layout. */
export function NewMerchantGuideItem({ shop }: ShopProps) {
  const look = useLook()
  // Shared by the tile and the name, so both lead to the same page.
  const open = () => openShop(shop)
  // The tile itself is kept out of the accessibility tree and the focus order. It holds the map
  // button too, and one accessible element around both would hide that button, so the name acts as
  // the link.
  return (
    <Pressable accessible={false} tabIndex={-1} style={look.tile} onPress={open}>
      <ShopLogo shop={shop} style={look.largeLogo} salesStyle={look.largeSales} />
      <View style={look.caption}>
        <ShopName shop={shop} onPress={open} />
        <ShopTags shop={shop} color="#007046" />
        <ShopWay shop={shop} />
      </View>
    </Pressable>
  )
}

/** A shop in the three-column layout. */
export function ThreeMerchantGuideItem({ shop, onConsult }: ShopProps & { onConsult: () => void }) {
  const look = useLook()
  // The consult button stands beside the pressable part, not inside it, so asking for advice
  // doesn't open the shop. The name gets no `onPress` here and leaves the press to the link around
  // it.
  return (
    <View style={[look.card, phonePlatform === 'android' && look.outlined]}>
      <Pressable role="link" style={look.shop} onPress={() => openShop(shop)}>
        <ShopLogo shop={shop} style={look.logo} />
        <View style={look.text}>
          <ShopName shop={shop} />
          <Text numberOfLines={1} style={look.line}>
            {categoriesAndFloor(shop)}
          </Text>
        </View>
      </Pressable>
      <ThemeButton style={look.consult} onPress={onConsult}>
        咨询
      </ThemeButton>
    </View>
  )
}

/**
 * The two `large` styles are handed to `ShopLogo`, where they come after its own and win over the
 * small default size.
 */
const useLook = createLook({
  tile: { width: 334, alignSelf: 'center', marginBottom: 32 },
  largeLogo: {
    width: 330,
    height: 334,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.15)',
  },
  largeSales: { fontSize: 24, lineHeight: 48 },
  caption: { paddingTop: 16, paddingHorizontal: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 18,
    marginLeft: 16,
    marginRight: 24,
    padding: 20,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  outlined: { borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.14)' },
  shop: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  logo: { width: 120, height: 120 },
  text: { flex: 1, marginHorizontal: 20 },
  line: { marginTop: 10, fontSize: 22, color: '#999' },
  consult: { width: 104, height: 52, fontSize: 24 },
})
