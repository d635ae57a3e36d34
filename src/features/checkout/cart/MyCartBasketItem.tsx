import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Price } from '@/components/texts/Price'
import { CombineLabel } from '@/features/goods/CombineLabel'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import { appRouter } from '@/platform/navigation/appRouter'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { pageUrl } from '@/platform/navigation/url'
import {
  changeSpecificationPopup,
  getCarts,
  getSpecification,
  toggleItemSelected,
} from '@/session/checkout/cart'
import type { CartItem } from '@/store/records/cart'
import { dispatch, getState, useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { type PlacedItem, withRule } from './cartChanges'
import { ItemRow } from './ItemRow'
import { describePrice, getDeadlines, getExtraHint, getSpecificationText } from './itemRules'
import { ItemTags } from './ItemTags'
import { QuantityStepper } from './QuantityStepper'
import { SelectControl } from './SelectControl'
import { isWeighed } from './selection'

/** With so long a step the row is drawn again only when the time is over. */
const WHOLE_WAIT = Number.MAX_SAFE_INTEGER

/** Whether a count-down runs. At its end the server has another price or state for the item. */
function useIsRunning(deadline: number) {
  const isShown = useIsPageShown()
  return useDeadline(deadline, () => isShown && void dispatch(getCarts()), WHOLE_WAIT) > 0
}

export function MyCartBasketItem({ item, place }: PlacedItem) {
  const look = useLook()
  const { accent, primary } = useThemeTones()
  const { goods } = item
  const [deadlines] = useState(() => getDeadlines(item, getState().carts.entity?.loadedAt))
  const isInFlashSale = useIsRunning(deadlines.payBy) && !!item.flashSale
  const isBeforeSale = useIsRunning(deadlines.onSaleAt)
  const hint = getExtraHint(item)

  const openProduct = () =>
    appRouter.navigateTo({
      url: pageUrl('/subpackages/product-detail/index', { productId: goods.productId, goodsId: goods.id }),
    })

  return (
    <ItemRow item={item} place={place}>
      <View style={look.besidePicture}>
        <SelectControl
          label={`选择 ${goods.name ?? '商品'}`}
          checked={!!item.isSelected}
          disabled={isBeforeSale}
          onChange={(selected) => dispatch(toggleItemSelected({ ...withRule({ item, place }), selected }))}
        />
      </View>
      <View>
        <RNProductWatermark
          pictureUrl={item.thumbUrl || getImageUrlByGlobal('default_product_img.png')}
          watermarkConfig={goods.watermarkJson}
          style={look.picture}
          onPress={openProduct}
        />
        {!!goods.trialProduct && (
          <View style={[look.trial, { backgroundColor: primary }]}>
            <Text style={look.trialText}>试用装</Text>
          </View>
        )}
      </View>
      <View style={look.content}>
        <Text role="link" numberOfLines={2} style={look.title} onPress={openProduct}>
          <CombineLabel productType={goods.type ?? undefined} />
          {goods.name}
        </Text>
        <Specification item={item} disabled={isInFlashSale} />
        <ItemTags item={item} {...deadlines} />
        <View style={look.foot}>
          <ItemPrice item={item} color={isInFlashSale ? accent : undefined} />
          <QuantityStepper item={item} place={place} />
        </View>
        {!!hint && <Text style={[look.hint, { color: accent }]}>{hint}</Text>}
      </View>
    </ItemRow>
  )
}

function Specification({ item, disabled }: { item: CartItem; disabled: boolean }) {
  const look = useLook()
  const { goods } = item
  const text = getSpecificationText(goods)
  if (!text) return null

  function openSelector() {
    void dispatch(getSpecification(goods.productId, goods.id, goods.subsiteId, item))
    // A second tap, while the first is still loading, must not close it again.
    if (!getState().carts.isSpecificationOpened) dispatch(changeSpecificationPopup())
  }
  return (
    <Pressable role="button" disabled={disabled} style={look.specification} onPress={openSelector}>
      <Text numberOfLines={1} style={look.specificationText}>
        {text}
      </Text>
      <Image source={getImageUrlByGlobal('icon%EF%BC%8FDropdown%402x.png')} style={look.dropdown} />
    </Pressable>
  )
}

function ItemPrice({ item, color }: { item: CartItem; color?: string }) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const showEstimatePrice = useStore((state) => state.carts.entity?.showEstimatePrice)
  const { amount, unit, label } = describePrice(item, showEstimatePrice)
  return (
    <View style={look.prices}>
      <Price
        amount={amount}
        isWeighed={isWeighed(item)}
        style={[look.price, { color: color ?? secondary }]}
        yuanStyle={look.yuan}
      >
        {unit}
        {!!label && ` ${label}`}
      </Price>
      {!!label && <Text style={look.executePrice}>¥{item.executePrice}</Text>}
    </View>
  )
}

const useLook = createLook({
  besidePicture: { flexDirection: 'row', height: 176 },
  picture: { width: 176, height: 176, borderRadius: 12 },
  trial: {
    position: 'absolute',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderTopLeftRadius: 12,
    borderBottomRightRadius: 12,
    pointerEvents: 'none',
  },
  trialText: { fontSize: 20, color: '#fff' },
  content: { flex: 1, marginLeft: 20 },
  title: { fontSize: 28, lineHeight: 40, color: '#222' },
  specification: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    maxWidth: '100%',
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.04)',
  },
  specificationText: { flexShrink: 1, fontSize: 22, color: '#666' },
  dropdown: { width: 24, height: 24 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 'auto',
    paddingTop: 12,
  },
  prices: { flex: 1 },
  price: { fontSize: 22 },
  yuan: { fontSize: 34, fontWeight: 600 },
  executePrice: { fontSize: 22, color: '#999' },
  hint: { marginTop: 8, fontSize: 22 },
})
