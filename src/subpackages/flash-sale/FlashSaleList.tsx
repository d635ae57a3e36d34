import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { FormatedPrice } from '@/features/goods/card/FormatedPrice'
import { openProduct } from '@/features/goods/openProduct'
import { ifHigher } from '@/features/goods/priceRules'
import type { FlashSaleEntry } from '@/services/promotions/flashSale'

import { ProductThumbnail } from './ProductThumbnail'
import { getSaleState } from './slots'

const MOST_SHOWN = 999

export function FlashSaleList({ list, now }: { list: FlashSaleEntry[]; now: number }) {
  const look = useLook()
  return (
    <View style={look.list}>
      {drawRows(list, (entry, index) => (
        <FlashSaleListItem key={`${entry.timeLimitGoodsDto.goodsId} ${index}`} {...entry} now={now} />
      ))}
    </View>
  )
}

function FlashSaleListItem(props: FlashSaleEntry & { now: number }) {
  const { name, pic, productId, salesPrice, timeLimitGoodsDto: sale, now } = props
  const look = useLook()
  const { secondary } = useThemeTones()
  const state = getSaleState(sale, now)
  const onClick = () => openProduct(productId, sale.goodsId)

  return (
    <Pressable role="link" accessible={false} style={look.item} onPress={onClick}>
      <ProductThumbnail pic={pic} isSoldout={state === 'soldOut'} />
      <View style={look.content}>
        <Text numberOfLines={2} style={look.title}>
          {name}
        </Text>
        <View style={look.bottom}>
          <View style={look.prices}>
            <FormatedPrice value={sale.limitPrice} color={secondary} large />
            <FormatedPrice value={ifHigher(salesPrice?.value, sale.limitPrice)} mode="deleted" color="#666" />
          </View>
          {state === 'soldOut' && (
            <View style={[look.capsule, look.disabled]}>
              <Text style={[look.label, look.disabledLabel]}>已抢光</Text>
            </View>
          )}
          {state === 'coming' && (
            <Pressable role="button" style={[look.capsule, look.plain]} onPress={onClick}>
              <Text style={look.label}>先看看</Text>
            </Pressable>
          )}
          {state === 'running' && <GrabButton balance={sale.balance} onPress={onClick} />}
        </View>
      </View>
    </Pressable>
  )
}

function GrabButton({ balance, onPress }: { balance?: number | null; onPress: () => void }) {
  const look = useLook()
  const rest = balance == null ? '' : `仅剩${Math.min(balance, MOST_SHOWN)}件`
  if (useThemeTones().isSimple)
    return (
      <ThemeButton type="primary" style={look.capsule} onPress={onPress}>
        {rest !== '' && (
          <>
            <Text style={look.label}>{rest}</Text>
            <View style={look.stick} />
          </>
        )}
        <Text style={[look.label, look.strong]}>抢</Text>
      </ThemeButton>
    )
  return (
    <Pressable role="button" style={[look.capsule, look.activated]} onPress={onPress}>
      <Text style={[look.label, look.activatedLabel]}>
        {rest !== '' && `${rest} | `}
        <Text style={look.strong}>抢</Text>
      </Text>
    </Pressable>
  )
}

const useLook = createLook(
  {
    list: { gap: 24, paddingTop: 24, paddingHorizontal: 32 },
    item: {
      flexDirection: 'row',
      gap: 24,
      minHeight: 248,
      padding: 24,
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    content: { flex: 1, justifyContent: 'space-between' },
    title: { fontSize: 28, lineHeight: 40, color: '#333' },
    bottom: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    prices: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
    capsule: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 56,
      paddingHorizontal: 22,
      borderRadius: 28,
    },
    plain: { borderWidth: 2, borderColor: '#d8d8d8' },
    disabled: { backgroundColor: '#f6f6f6' },
    activated: { backgroundColor: '#ff3b30' },
    label: { fontSize: 24, color: '#333' },
    disabledLabel: { color: '#999' },
    activatedLabel: { color: '#fff' },
    strong: { fontWeight: 700 },
    stick: { width: 1, height: 22, marginHorizontal: 10, backgroundColor: '#000' },
  },
  {
    item: {
      padding: 0,
      alignItems: 'stretch',
      minHeight: 200,
      marginBottom: 24,
      backgroundColor: 'transparent',
    },
  },
)
