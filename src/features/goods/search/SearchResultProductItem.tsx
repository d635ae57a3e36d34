import { Pressable, StyleSheet, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { ProductCard } from '@/services/goods/productCard'
import type { ProductSearchQuery } from '@/services/goods/search'
import { getImageUrlByGlobal } from '@/store/theme'

import { CombineLabel } from '../CombineLabel'
import { GoodsTags } from '../GoodsTags'
import { RNProductWatermark } from '../RNProductWatermark'
import { getShownTags } from './getEstimateInfo'
import { ResultPrice } from './ResultPrice'

export interface ResultCardHandlers {
  onNavigateToProductDetail: (productId: string, goodsId: string, name: string) => void
  onToCart: (goods: ProductCard) => void
  /** The member is a distributor. */
  showDistributionButton?: boolean
  onShare?: (goodsMvo: ProductCard['goodsMvo'], name: string, picture?: string | null) => void
}

type Rules = Pick<ProductSearchQuery, 'couponRuleId' | 'promotionRuleId'>

interface Props extends ResultCardHandlers {
  goods: ProductCard
  queryParams?: Rules
}

/** The goods of a coupon or a promotion stand one to a row, any others in two columns. */
export const isOfRule = (query?: Rules) => Boolean(query?.couponRuleId || query?.promotionRuleId)

/** Goods that a search has found, as wide as their parent. */
export function SearchResultProductItem(props: Props) {
  const look = useLook()
  const { goods, queryParams, onNavigateToProductDetail } = props
  const isRow = isOfRule(queryParams)
  const { allSellOut } = goods.goodsMvo
  const tags = <GoodsTags tags={getShownTags(goods.goodsMvo)} />
  return (
    <Pressable
      accessible={false}
      role="link"
      style={isRow ? look.row : look.card}
      onPress={() => onNavigateToProductDetail(goods.id, String(goods.goodsMvo.id), goods.name)}
    >
      <View style={isRow ? look.rowPicture : look.picture}>
        <Picture goods={goods} isRow={isRow} />
        {!!allSellOut && <SellOutState />}
      </View>
      <View style={isRow ? look.rowDetails : look.details}>
        <Text numberOfLines={2} style={[look.name, !!allSellOut && look.soldOutName]}>
          {!isRow && <CombineLabel productType={goods.productType} fontSize={26} />}
          {goods.name}
        </Text>
        {isRow && tags}
        <View style={look.priceRow}>
          <ResultPrice goods={goods} alwaysStruck={isRow} />
          <AddCart {...props} />
        </View>
        {!isRow && tags}
        <Distribution {...props} />
      </View>
    </Pressable>
  )
}

function Picture({ goods: { pic, watermarkJson }, isRow }: { goods: ProductCard; isRow: boolean }) {
  const fill = StyleSheet.absoluteFill
  if (watermarkJson && !isRow)
    return <RNProductWatermark pictureUrl={pic} watermarkConfig={watermarkJson} style={fill} />
  return <Cover src={pic} mode={isRow ? 'aspectFill' : 'aspectFit'} style={fill} />
}

function SellOutState() {
  const look = useLook()
  return (
    <View style={look.soldOut}>
      <Text style={look.soldOutWord}>售罄</Text>
      <View style={look.soldOutLine} />
      <Text style={look.soldOutEnglish}>Sold out</Text>
    </View>
  )
}

function AddCart({ goods, onToCart }: Props) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      aria-label={`加入购物车：${goods.name}`}
      style={look.add}
      onPress={() => onToCart(goods)}
    >
      <ImagePlus src={getImageUrlByGlobal('icon_add.png')} style={look.addIcon} />
    </Pressable>
  )
}

function Distribution({ goods, showDistributionButton, onShare }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  if (!showDistributionButton || !goods.canDistribution) return null
  return (
    // A tap that just misses the button does not open the product.
    <Pressable accessible={false} tabIndex={-1} style={look.distribution} onPress={() => {}}>
      <Pressable
        role="button"
        hitSlop={10}
        style={[look.share, { backgroundColor: primary }]}
        onPress={() => onShare?.(goods.goodsMvo, goods.name, goods.pic)}
      >
        <Text style={look.shareText}>分享赚</Text>
      </Pressable>
    </Pressable>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const useLook = createLook(
  {
    card: { borderRadius: 16, overflow: 'hidden', backgroundColor: '#fff' },
    picture: { ...centred, width: '100%', aspectRatio: 1, backgroundColor: '#fafafa' },
    details: { gap: 10, padding: 20, paddingTop: 16 },
    row: {
      flexDirection: 'row',
      gap: 24,
      padding: 32,
      paddingTop: 20,
      paddingBottom: 20,
      backgroundColor: '#fff',
    },
    rowPicture: {
      ...centred,
      width: 200,
      height: 200,
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: '#fafafa',
    },
    rowDetails: { flex: 1, gap: 10 },
    name: { fontSize: 26, lineHeight: 38, color: '#262626' },
    soldOutName: { color: '#999' },
    priceRow: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-end' },
    add: { margin: -16, marginLeft: -8, padding: 16 },
    addIcon: { width: 44, height: 44 },
    soldOut: {
      ...centred,
      width: 160,
      height: 160,
      borderRadius: 80,
      backgroundColor: 'rgba(0, 0, 0, 0.55)',
    },
    soldOutWord: { fontSize: 32, color: '#fff' },
    soldOutLine: { width: 56, height: 2, marginTop: 6, marginBottom: 6, backgroundColor: '#fff' },
    soldOutEnglish: { fontSize: 20, color: '#fff' },
    distribution: { alignItems: 'flex-end' },
    share: { ...centred, minHeight: 48, paddingLeft: 24, paddingRight: 24, borderRadius: 24 },
    shareText: { fontSize: 22, color: '#fff' },
  },
  { card: { borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.15)' } },
)
