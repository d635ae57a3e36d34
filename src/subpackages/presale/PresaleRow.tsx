import { Pressable, Text, View } from 'react-native'

import { ActivityMode } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { openProduct } from '@/features/goods/openProduct'
import { RNProductWatermark } from '@/features/goods/RNProductWatermark'
import type { PresaleProduct } from '@/services/promotions/presale'

import { PresalePrice } from './PresalePrice'

export interface PresaleOffer {
  mode?: ActivityMode | null
  product: NonNullable<PresaleProduct['product']>
  goods: NonNullable<PresaleProduct['goods']>
}

const wordings: Partial<Record<ActivityMode, { tag: string; buy: string; gone: string }>> = {
  [ActivityMode.FullPayment]: { tag: '预售', buy: '立即购买', gone: '已抢光' },
  [ActivityMode.Reserve]: { tag: '预约', buy: '立即抢购', gone: '已抢光' },
}

export function PresaleRow({ mode, product, goods }: PresaleOffer) {
  const look = useLook()
  const { accent } = useThemeTones()
  const { tag, buy, gone } = (mode && wordings[mode]) ?? { tag: '', buy: '立即购买', gone: '立即购买' }
  const navigateToDetail = () => openProduct(product.id, goods.id)

  return (
    <Pressable role="link" accessible={false} style={look.row} onPress={navigateToDetail}>
      <RNProductWatermark pictureUrl={product.picUrl} style={look.picture} />
      <View style={look.content}>
        <Text numberOfLines={2} style={look.name}>
          {product.name}
        </Text>
        {!!tag && <Text style={[look.tag, { color: accent, borderColor: accent }]}>{tag}</Text>}
        <View style={look.bottom}>
          <View style={look.price}>
            <PresalePrice value={goods.salesPrice?.value} />
          </View>
          {goods.sellable && Number(goods.stock) > 0 ? (
            <ThemeButton type="primary" style={look.button} onPress={navigateToDetail}>
              {buy}
            </ThemeButton>
          ) : (
            <ThemeButton type="primary" disabled style={[look.button, look.disabled]}>
              {gone}
            </ThemeButton>
          )}
        </View>
      </View>
    </Pressable>
  )
}

const useLook = createLook(
  {
    row: { flexDirection: 'row', gap: 24, marginBottom: 2, padding: 32, backgroundColor: '#fff' },
    picture: { width: 200, height: 200, borderRadius: 16, backgroundColor: '#f6f6f6' },
    content: { flex: 1, gap: 12 },
    name: { fontSize: 28, lineHeight: 38, color: '#333' },
    tag: {
      alignSelf: 'flex-start',
      paddingHorizontal: 8,
      borderWidth: 1,
      borderRadius: 6,
      fontSize: 20,
      lineHeight: 30,
    },
    bottom: { marginTop: 'auto', flexDirection: 'row', alignItems: 'center' },
    price: { flex: 1 },
    button: { minWidth: 128, minHeight: 48, paddingHorizontal: 12, fontSize: 24 },
    // A tap on it is one on the row.
    disabled: {
      opacity: 1,
      borderColor: '#f0f0f0',
      backgroundColor: '#f0f0f0',
      color: '#999',
      pointerEvents: 'none',
    },
  },
  { row: { backgroundColor: 'transparent' } },
)
