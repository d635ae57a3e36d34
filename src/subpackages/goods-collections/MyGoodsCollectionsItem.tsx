import { Pressable, Text, View } from 'react-native'

import { ActivityTagCode, CollectionGoodsPriceType } from '@/common/enums/product'
import { hexToRgba } from '@/common/pure/colors'
import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { Radio } from '@/components/inputs/Radio'
import { SwipeAction } from '@/components/lists/SwipeAction'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Price } from '@/components/texts/Price'
import { CombineLabel } from '@/features/goods/CombineLabel'
import { GoodsTags } from '@/features/goods/GoodsTags'
import { openProduct } from '@/features/goods/openProduct'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import type { FavoriteGoods } from '@/services/goods/favorite'
import { onBuy } from '@/session/checkout/buy'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  goods: FavoriteGoods
  isEditing: boolean
  isSelected: boolean
  onToggle: () => void
  onRemove: () => void
}

export function MyGoodsCollectionsItem({ goods, isEditing, isSelected, onToggle, onRemove }: Props) {
  const look = useLook()
  const { primary, secondary } = useThemeTones()
  const { goodsId, productId, productType, name } = goods
  const buy = useAction(() => onBuy(undefined, goodsId, productType), undefined, { sparesPage: true })
  const remove = { text: '取消收藏', style: { backgroundColor: hexToRgba(primary, 0.6) }, onClick: onRemove }
  const open = () => openProduct(productId, goodsId)
  return (
    <SwipeAction actions={{ right: [remove] }}>
      <View style={look.row}>
        {isEditing && (
          <Pressable
            role="checkbox"
            aria-checked={isSelected}
            aria-label={`选择${name ?? ''}`}
            style={look.radio}
            onPress={onToggle}
          >
            <Radio checked={isSelected} />
          </Pressable>
        )}
        <Pressable accessible={false} tabIndex={-1} style={look.goods} onPress={open}>
          <RNProductWatermark
            pictureUrl={goods.pic ?? ''}
            watermarkConfig={goods.watermarkJson}
            style={look.picture}
          />
          <View style={look.text}>
            <Text
              suppressHighlighting
              role="link"
              aria-label={name ?? undefined}
              numberOfLines={2}
              style={look.name}
              onPress={open}
            >
              <CombineLabel productType={productType} />
              {name}
            </Text>
            <View style={look.tags}>
              <GoodsTags tags={tagsOf(goods)} />
            </View>
            <View style={look.foot}>
              <Price amount={goods.price} style={[look.price, { color: secondary }]} yuanStyle={look.yuan} />
              <Pressable role="button" aria-label="加入购物车" hitSlop={12} onPress={() => buy.run()}>
                <ImagePlus src={getImageUrlByGlobal('icon-cart-add.png')} style={look.cart} />
              </Pressable>
            </View>
          </View>
        </Pressable>
      </View>
    </SwipeAction>
  )
}

function tagsOf({ productTags, activityTags, salesPrice }: FavoriteGoods) {
  const isFlashSale = !activityTags?.length && salesPrice?.type === CollectionGoodsPriceType.TimeLimit
  return [
    ...(productTags ?? []),
    ...(activityTags ?? []).map((description) => ({ code: null, description })),
    ...(isFlashSale ? [{ code: ActivityTagCode.TimeLimit, description: '秒杀' }] : []),
  ]
}

const useLook = createLook({
  row: { flexDirection: 'row', backgroundColor: '#fff' },
  radio: { justifyContent: 'center', paddingLeft: 32 },
  goods: { flex: 1, flexDirection: 'row', gap: 24, paddingVertical: 20, paddingHorizontal: 32 },
  picture: { width: 200, height: 200, borderRadius: 12, overflow: 'hidden', backgroundColor: '#f6f6f6' },
  text: { flex: 1 },
  name: { fontSize: 28, lineHeight: 40, color: '#000' },
  tags: { flexGrow: 1, marginTop: 10 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { fontSize: 24, fontWeight: 500 },
  yuan: { fontSize: 34 },
  cart: { width: 48, height: 48 },
})
