import { Pressable, Text, View } from 'react-native'

import type { RewardTypeEnum } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { Radio } from '@/components/inputs/Radio'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { Price } from '@/components/texts/Price'
import { getTagByRewardType } from '@/services/checkout/cart'
import type { Present } from '@/store/records/goods'

interface Props {
  reward: Present
  rewardType: RewardTypeEnum
  /** The row is one to choose from. */
  showRadio?: boolean
  isSelected?: boolean
  disabled?: boolean
  onToggleSelected?: (id: Present['id']) => void
  showTag?: boolean
  /** It stands under a whole basket, not under one item. */
  isMulti?: boolean
}

/** A present of a promotion: a gift, or goods at a low price. */
export function MyCarGift({
  showRadio,
  isSelected = false,
  disabled,
  onToggleSelected,
  isMulti,
  ...gift
}: Props) {
  const look = useLook()
  if (!showRadio)
    return (
      <View style={[look.row, look.listed, isMulti && look.underBasket]}>
        <Gift {...gift} isSmall />
      </View>
    )
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      disabled={disabled}
      style={look.row}
      onPress={() => onToggleSelected?.(gift.reward.id)}
    >
      <Radio checked={isSelected} disabled={disabled} style={look.radio} />
      <Gift {...gift} />
    </Pressable>
  )
}

function Gift({ reward, rewardType, showTag, isSmall }: Props & { isSmall?: boolean }) {
  const look = useLook()
  const { secondary } = useThemeTones()
  const price = Number(reward.salesPrice ?? 0)
  const listPrice = Number(reward.goods?.salesPrice ?? 0)
  return (
    <>
      <Cover
        src={reward.goods?.thumbUrl}
        placeholder="default_product_img.png"
        style={[look.picture, isSmall && look.smallPicture]}
      />
      <View style={look.content}>
        <View style={look.title}>
          {showTag && <Text style={look.tag}>{getTagByRewardType(rewardType)}</Text>}
          <Text numberOfLines={2} style={look.name}>
            {reward.name}
          </Text>
        </View>
        <View style={look.foot}>
          <Price amount={price} style={[look.price, { color: secondary }]} yuanStyle={look.yuan} />
          {listPrice > price && <Price amount={listPrice} style={look.listPrice} />}
          {reward.quantity != null && <Text style={look.quantity}>x{reward.quantity}</Text>}
        </View>
      </View>
    </>
  )
}

const useLook = createLook({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 32, paddingVertical: 24 },
  listed: { paddingLeft: 92, paddingTop: 0 },
  underBasket: { paddingTop: 24 },
  radio: { marginRight: 24 },
  picture: { width: 176, height: 176, borderRadius: 12 },
  smallPicture: { width: 112, height: 112 },
  content: { flex: 1, alignSelf: 'stretch', justifyContent: 'space-between', marginLeft: 20 },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  tag: {
    marginTop: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: 'rgba(255, 59, 48, 0.5)',
    fontSize: 20,
    color: '#ff3b30',
  },
  name: { flex: 1, fontSize: 28, lineHeight: 40, color: '#222' },
  foot: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  price: { fontSize: 22 },
  yuan: { fontSize: 32, fontWeight: 600 },
  listPrice: { fontSize: 22, color: '#999', textDecorationLine: 'line-through' },
  quantity: { marginLeft: 'auto', fontSize: 26, fontWeight: 600, color: '#222' },
})
