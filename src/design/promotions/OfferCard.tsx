import type { ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'

import type { ProductPricingType } from '@/common/enums/product'
import { createLook } from '@/components/look'
import { getTitleAlignment, type ShelfSettings, usualParts } from '@/design/shared/shelf/settings'
import {
  ControllerEnum,
  ProductListLayoutEnum as Layout,
  TextAlignEnum,
} from '@/features/goods/card/cardEnums'
import { FormatedPrice } from '@/features/goods/card/FormatedPrice'
import { CombineLabel } from '@/features/goods/CombineLabel'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import { getImageUrlByGlobal } from '@/store/theme'

export interface Offer {
  name?: string | null
  picture?: string | null
  watermarkJson?: string | null
  productType?: string | null
  price?: number | string | null
  /** Struck through; left out where it is not to show. */
  formerPrice?: number | string | null
}

interface Props {
  offer: Offer
  settings: ShelfSettings
  nameLines?: 1 | 2
  /** Lies over the picture. */
  overlay?: ReactNode
  /** Below the prices; in the list, above them. */
  tags: ReactNode
  button: ReactNode
  onPress: () => void
}

/** Goods at the price of a flash sale, a bargain or a group. */
export function OfferCard({ offer, settings, nameLines = 2, overlay, tags, button, onPress }: Props) {
  const look = useLook()
  const { layout = Layout.Card, card, controller = usualParts } = settings
  const isList = layout === Layout.List
  const isCentred = getTitleAlignment(settings) === TextAlignEnum.Center
  const nameStyle = {
    fontWeight: card?.title?.style?.fontWeight,
    textAlign: isCentred ? 'center' : 'left',
  } as const
  return (
    <Pressable
      accessible={false}
      role="link"
      style={({ pressed }) => [styles.card, isList && styles.row, pressed && styles.pressed]}
      onPress={() => onPress()}
    >
      <View style={isList ? styles.smallPicture : { aspectRatio: card?.ratio || 1 }}>
        <RNProductWatermark
          pictureUrl={offer.picture || getImageUrlByGlobal('icon_parking_invoice_empty.png')}
          alt={controller.includes(ControllerEnum.Name) ? undefined : offer.name}
          watermarkConfig={offer.watermarkJson}
          style={styles.picture}
        />
        {overlay}
      </View>
      {controller.length > 0 && (
        <View style={[look.footer, isList && look.footerBeside]}>
          {controller.includes(ControllerEnum.Name) && (
            <Text numberOfLines={nameLines} style={[look.name, nameLines === 2 && look.twoLines, nameStyle]}>
              <CombineLabel productType={offer.productType as ProductPricingType} />
              {offer.name}
            </Text>
          )}
          {isList && tags}
          <View style={[look.info, isCentred && styles.centred]}>
            <View
              style={[
                styles.prices,
                (isList || layout === Layout.Card) && styles.beside,
                isCentred && styles.middle,
              ]}
            >
              {controller.includes(ControllerEnum.Price) && (
                <FormatedPrice value={offer.price} color={card?.price?.style?.color || undefined} />
              )}
              {controller.includes(ControllerEnum.MarketPrice) && (
                <FormatedPrice
                  value={offer.formerPrice}
                  mode="deleted"
                  color={card?.marketPrice?.style?.color || undefined}
                />
              )}
            </View>
            {button}
          </View>
          {!isList && tags}
        </View>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.9 },
  smallPicture: { width: 100, height: 100 },
  picture: { flex: 1, backgroundColor: '#f6f6f6' },
  centred: { minHeight: 60, flexDirection: 'column', flexWrap: 'nowrap' },
  middle: { alignItems: 'center' },
  prices: { minHeight: 21 },
  beside: { flexDirection: 'row', alignItems: 'baseline', columnGap: 10 },
})

const useLook = createLook({
  footer: { flexGrow: 1, padding: 16 },
  footerBeside: { flex: 1, alignSelf: 'stretch', paddingVertical: 12, paddingHorizontal: 20 },
  name: { fontSize: 26, lineHeight: 40, color: '#000' },
  twoLines: { minHeight: 80 },
  info: {
    marginTop: 'auto',
    paddingTop: 4,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
})
