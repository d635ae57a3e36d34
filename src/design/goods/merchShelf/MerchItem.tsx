import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Price } from '@/components/texts/Price'
import { ActivityTag } from '@/features/goods/card/ActivityTag'
import { CartModeEnum, ControllerEnum } from '@/features/goods/card/cardEnums'
import { CartButton } from '@/features/goods/card/CartButton'
import { SellOutTag } from '@/features/goods/card/SellOutTag'
import { CombineLabel } from '@/features/goods/CombineLabel'
import { LabelledPrice } from '@/features/goods/LabelledPrice'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import { getEstimateInfo } from '@/features/goods/search/getEstimateInfo'
import type { GoodsBasicInfo } from '@/services/goods/shelfGoods'

export interface PriceStyles {
  price?: { style?: TextStyle }
  marketPrice?: { style?: TextStyle }
}

interface Props {
  goods: GoodsBasicInfo
  controller: string[]
  priceStyles: PriceStyles
  cartMode: CartModeEnum
  style: StyleProp<ViewStyle>
  onOpen: () => void
  onBuy: () => void
}

export function MerchItem({ goods, controller, priceStyles, cartMode, style, onOpen, onBuy }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const hasBothPrices =
    controller.includes(ControllerEnum.Price) && controller.includes(ControllerEnum.MarketPrice)
  return (
    <Pressable accessible={false} role="link" style={[look.item, style]} onPress={() => onOpen()}>
      <View>
        <RNProductWatermark
          pictureUrl={goods.pictureUrl}
          alt={controller.includes(ControllerEnum.Name) ? undefined : goods.productName}
          watermarkConfig={goods.watermarkJson}
          style={look.picture}
        />
        {!!goods.allSellOut && <SellOutTag />}
      </View>
      {controller.length > 0 && (
        <View style={look.footer}>
          {controller.includes(ControllerEnum.Name) && (
            <Text numberOfLines={2} style={[look.name, !!goods.allSellOut && look.soldOut]}>
              <CombineLabel productType={goods.productType as ProductPricingType} />
              {goods.productName}
            </Text>
          )}
          <View style={[look.offer, hasBothPrices && styles.twoLines]}>
            <Prices goods={goods} controller={controller} priceStyles={priceStyles} />
            {controller.includes(ControllerEnum.Buy) && (
              <CartButton
                mode={cartMode === CartModeEnum.AddIcon ? cartMode : CartModeEnum.CartIcon}
                color={primary}
                label={`购买${goods.productName ?? ''}`}
                customStyles={isSimple && { backgroundColor: primary, borderRadius: 12 }}
                onClick={onBuy}
              />
            )}
          </View>
          {!!goods.activityTags?.length && <ActivityTag showsBargain tags={goods.activityTags} />}
        </View>
      )}
    </Pressable>
  )
}

function Prices({ goods, controller, priceStyles }: Pick<Props, 'goods' | 'controller' | 'priceStyles'>) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const { salesPrice, marketPrice, suffix, hideLine } = getEstimateInfo(goods)
  const shared = { sign: '¥', isWeighed: goods.productType === ProductPricingType.Weight }
  return (
    <View style={look.prices}>
      {controller.includes(ControllerEnum.Price) && (
        <LabelledPrice
          {...shared}
          amount={salesPrice}
          label={suffix}
          style={[look.price, { color: secondary }, priceStyles.price?.style]}
          labelStyle={look.suffix}
        />
      )}
      {controller.includes(ControllerEnum.MarketPrice) && Number(salesPrice) < marketPrice && (
        <Price
          {...shared}
          amount={marketPrice}
          style={[look.reference, priceStyles.marketPrice?.style, !hideLine && look.struck]}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ twoLines: { minHeight: 40 } })

const useLook = createLook({
  item: { width: 260, overflow: 'hidden', backgroundColor: '#fff' },
  picture: { width: 260, height: 260, backgroundColor: '#f6f6f6' },
  footer: { padding: 16 },
  name: { minHeight: 68, fontSize: 24, lineHeight: 34, color: '#000' },
  soldOut: { color: '#999999' },
  offer: { flexDirection: 'row', alignItems: 'center' },
  prices: { flex: 1 },
  price: { fontSize: 26, lineHeight: 36, fontWeight: '500' },
  suffix: { fontSize: 18, fontWeight: '400' },
  reference: { fontSize: 20, lineHeight: 28, color: '#999999' },
  struck: { textDecorationLine: 'line-through' },
})
