import { ActivityMode } from '@/common/enums/product'
import { classifyPromotion, isPresaleGoods, mayBeBargain } from '@/features/goods/classifyPromotion'
import { type ActivityInfo, type PromotionRow, GoodsPromotionType } from '@/features/goods/goodsPromotion'
import { getPromotionRows } from '@/features/goods/promotionRows'
import { getPresaleTurn, getSaleTurns } from '@/features/goods/saleTurns'
import { isFavorite } from '@/features/goods/useFavorite'
import type { Id } from '@/services/client'
import { transformFrontGoodsToProduct } from '@/services/goods/feedProduct'
import { getNUBRAFrontProducts } from '@/services/goods/product'
import type { ProductCard } from '@/services/goods/productCard'
import type { ProductDetail, ProductGroupBuying } from '@/services/goods/productDetail'
import { getBargainActivitiesByGoodsId } from '@/services/promotions/bargain'
import { getGroupBuyingGoodsById } from '@/services/promotions/groupBuying'
import { getPresaleActivities, type PresaleActivity } from '@/services/promotions/presale'
import { orNothing } from '@/session/orNothing'
import type { Goods } from '@/store/records/goods'
import { checkLogin } from '@/store/selectors'

/** All that the feed knows of a product. One that was made from the list has only the first three. */
export interface FeedFlowProductState {
  key: string
  detail: ProductDetail & { good: Goods }
  promotionType: GoodsPromotionType
  activityInfo?: ActivityInfo
  groupBuyingInfo?: ProductGroupBuying | null
  /** `null` where the goods are in none. */
  presaleActivity?: PresaleActivity | null
  promotions?: PromotionRow[]
  /** When it will be sold otherwise than now. */
  saleTurns?: ReturnType<typeof getSaleTurns>
  /** Missing where it could not be loaded. */
  favorite?: boolean
}

export const getMapKeyByGoods = ({ id, goodsMvo }: ProductCard) => `${id} ${goodsMvo.id}`

/** Stands in until the detail is there. The list names no merchant that could be visited. */
export function describeListed(item: ProductCard, subsiteId?: Id): FeedFlowProductState {
  const { goodsMvo, watermarkJson, productType: type } = item
  const listed = transformFrontGoodsToProduct({
    ...item,
    goodsMvo: { ...goodsMvo, subsiteId, watermarkJson },
  })
  const good = { ...listed.good, priceDisplayUnit: goodsMvo.priceDisplayUnit }
  return {
    key: getMapKeyByGoods(item),
    detail: { ...listed, good, type, merchant: null },
    promotionType: GoodsPromotionType.Normal,
  }
}

export const getFavoriteStatus = async ({ defaultProductStyleId }: Goods) =>
  checkLogin() && !!defaultProductStyleId && isFavorite(defaultProductStyleId)

/** Full payment goes before a reservation. */
export async function findPresale(goodsId: Id) {
  const activities = (await getPresaleActivities({ page: 1, goodsId })).data?.result
  const inMode = (wanted: ActivityMode) => activities?.find(({ mode }) => mode === wanted)
  return inMode(ActivityMode.FullPayment) ?? inMode(ActivityMode.Reserve) ?? null
}

/** Asks for a presale or a bargain only where no other promotion goes before it. */
async function findPromotion(goods: Goods, groupBuyingInfo: ProductGroupBuying | null) {
  const known = classifyPromotion(goods, { groupBuyingInfo })
  const isUndecided = [GoodsPromotionType.Normal, GoodsPromotionType.SaleTime].includes(known.promotionType)
  if (isUndecided && isPresaleGoods(goods)) {
    const presaleActivity = await findPresale(goods.id)
    if (!presaleActivity) return { promotionType: GoodsPromotionType.Normal, presaleActivity }
    return { ...classifyPromotion(goods, { presaleActivity }), presaleActivity }
  }
  if (!mayBeBargain(goods, groupBuyingInfo)) return { ...known, presaleActivity: null }
  const { data: bargain } = await getBargainActivitiesByGoodsId({ goodsId: goods.id })
  return { ...classifyPromotion(goods, { bargain }), presaleActivity: null }
}

async function loadDetail(id: Id, goodsId: Id, subsiteId?: Id | null) {
  const { data } = await getNUBRAFrontProducts({ id, goodsId, subsiteId: String(subsiteId ?? '') })
  return data?.good ? { ...data, good: data.good } : undefined
}

async function describeOffer(goods: Goods, groupBuyingInfo: ProductGroupBuying | null) {
  const promotion = await findPromotion(goods, groupBuyingInfo)
  const { presaleActivity } = promotion
  return {
    ...promotion,
    promotions: getPromotionRows(goods, presaleActivity),
    saleTurns: [...getSaleTurns(goods), getPresaleTurn(presaleActivity)],
  }
}

export async function loadFeedProduct(
  item: ProductCard,
  subsiteId?: Id,
): Promise<FeedFlowProductState | undefined> {
  const goodsId = item.goodsMvo.id
  const detail = await loadDetail(item.id, goodsId, subsiteId)
  if (!detail) return undefined
  const [favorite, { data: group }] = await Promise.all([
    orNothing(() => getFavoriteStatus(detail.good)),
    getGroupBuyingGoodsById({ productId: item.id, goodsId }),
  ])
  const groupBuyingInfo = group?.groupBuyingRuleId ? group : null
  const offer = await describeOffer(detail.good, groupBuyingInfo)
  return { key: getMapKeyByGoods(item), detail, favorite, groupBuyingInfo, ...offer }
}

/** What may have changed of a product when its sale begins, or when it was refused. */
export async function renewOffer({ detail: { id, good }, groupBuyingInfo = null }: FeedFlowProductState) {
  const detail = await loadDetail(id, good.id, good.subsiteId)
  return detail ? { detail, ...(await describeOffer(detail.good, groupBuyingInfo)) } : {}
}
