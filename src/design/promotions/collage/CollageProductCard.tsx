import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useButtonStyle, useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { BuyStyleEnum, type ShelfSettings } from '@/design/shared/shelf/settings'
import { ProductListLayoutEnum as Layout } from '@/features/goods/card/cardEnums'
import { SellOutTag } from '@/features/goods/card/SellOutTag'
import { openProduct } from '@/features/goods/openProduct'
import type { GroupBuyingShelfGoods } from '@/services/goods/shelfGoods'

import { OfferCard } from '../OfferCard'

/** What this shelf can show beside the parts of every card. */
export enum CollagePart {
  Participants = 'participants',
  Inventory = 'inventory',
  ViewMore = 'viewmore',
}

interface Props {
  goods: GroupBuyingShelfGoods
  settings: ShelfSettings
}

export function CollageProductCard({ goods, settings }: Props) {
  const { layout = Layout.Card } = settings
  const { groupBuyingPrice, salesPrice } = goods
  const isNarrow = layout === Layout.LineOfThree || layout === Layout.ScrollX
  // A group is opened or joined on the product's page.
  const open = () => openProduct(goods.productId, goods.goodsId)
  return (
    <OfferCard
      settings={settings}
      offer={{
        name: goods.productName,
        productType: goods.productType,
        picture: goods.originPictureUrl || goods.pic,
        watermarkJson: goods.watermarkJson,
        price: groupBuyingPrice,
        formerPrice: Number(groupBuyingPrice) <= Number(salesPrice) ? salesPrice : undefined,
      }}
      nameLines={layout === Layout.Card ? 1 : 2}
      overlay={goods.stock === 0 && <SellOutTag />}
      tags={<GroupTags goods={goods} settings={settings} />}
      button={!isNarrow && <JoinButton {...settings} onPress={open} />}
      onPress={open}
    />
  )
}

function GroupTags({ goods, settings: { controller = [] } }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const color = isSimple ? primary : '#ff3215'
  const showsSize = controller.includes(CollagePart.Participants)
  const showsStock = controller.includes(CollagePart.Inventory) && goods.stock != null
  if (!showsSize && !showsStock) return null
  return (
    <View style={look.tags}>
      {showsSize && (
        <Text style={[look.size, { color, backgroundColor: hexToRgba(color, 0.1) }]}>
          {goods.groupBuyingQuantity}人团
        </Text>
      )}
      {showsStock && <Text style={look.stock}>剩余{goods.stock}</Text>}
    </View>
  )
}

function JoinButton({ card, buyStyle, onPress }: ShelfSettings & { onPress: () => void }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const themed = useButtonStyle('primary').backgroundColor as string | undefined
  const backgroundColor = card?.addToCartButton?.style?.backgroundColor || themed || primary
  return (
    <Pressable
      role="button"
      hitSlop={10}
      style={[look.button, buyStyle === BuyStyleEnum.RadiusButton && look.rounded, { backgroundColor }]}
      onPress={() => onPress()}
    >
      <Text style={look.label}>{card?.addToCartButton?.text || '马上拼'}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  tags: { marginTop: 8, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  size: { paddingHorizontal: 4, borderRadius: 2, fontSize: 18, lineHeight: 28, fontWeight: '400' },
  stock: { fontSize: 20, color: '#999' },
  button: { minWidth: 128, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  rounded: { borderRadius: 30 },
  label: { fontSize: 22, color: '#fff' },
})
