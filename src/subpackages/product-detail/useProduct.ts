import { useRef, useState } from 'react'

import { useFriendsAnswer } from '@/components/hooks/useFriendsAnswer'
import { useLoad } from '@/components/hooks/useLoad'
import { getSaleTurns } from '@/features/goods/saleTurns'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getNUBRAFrontProducts } from '@/services/goods/product'
import type { ProductDetail } from '@/services/goods/productDetail'
import { getFrontGoodsBasicInfosV2 } from '@/services/goods/shelfGoods'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import type { Goods } from '@/store/records/goods'
import { checkLogin } from '@/store/selectors'
import { useStore } from '@/store/store'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/product-detail/index': {
      productId?: Id | null
      goodsId?: Id | null
      g?: Id
      groupBuyingId?: Id | null
      gb?: Id
      subsiteId?: Id | null
    }
  }
}

/** Either is enough. */
export interface RouteId {
  id?: Id | null
  goodsId?: Id
}

/** A product, and the one of its goods to which every price and button refers. */
export interface Shown {
  product: ProductDetail
  goods: Goods
  /** When the group that the page was opened for closes. */
  groupClosesAt: number
  /** When the goods will be sold otherwise than now. */
  saleTurns: ReturnType<typeof getSaleTurns>
}

/** What the page was opened for. Codes from outside write the goods and the group in short. */
export function useProductRoute() {
  const { productId, goodsId, g, groupBuyingId, gb, subsiteId } =
    usePageQuery<'/subpackages/product-detail/index'>()
  return {
    id: productId || undefined,
    goodsId: goodsId || g || undefined,
    groupBuyingId: groupBuyingId || gb || undefined,
    subsiteId: subsiteId || undefined,
  }
}

async function findProductOf(goodsId?: Id) {
  if (!goodsId) return undefined
  const { data } = await getFrontGoodsBasicInfosV2({ goodsIds: goodsId })
  return data?.[0]?.productId
}

/** Its data are `null` where there is no such product. */
export function useProduct() {
  const route = useProductRoute()
  const routeId = useRef<RouteId>(route)

  async function load(wanted: RouteId, signal: AbortSignal): Promise<Shown | null> {
    const { goodsId } = wanted
    const id = wanted.id ?? (await findProductOf(goodsId))
    if (!id) return null
    const { data: product } = await getNUBRAFrontProducts({ ...route, id, goodsId })
    const choice = product?.specificationGoods ?? []
    const goods = choice.find((each) => String(each.id) === String(goodsId)) ?? product?.good ?? choice[0]
    if (!product || !goods) return null
    // Only the login tells who has bought before. Until the mall has told of the new member, they may join.
    if (product.groupBuyingInfo && !checkLogin()) product.groupBuyingInfo.isNewMember = true
    if (!signal.aborted) routeId.current = { id, goodsId }
    return {
      product,
      goods,
      groupClosesAt: Date.now() + (product.groupBuyingInfo?.groupBuying?.endMsec ?? 0),
      saleTurns: getSaleTurns(goods),
    }
  }

  const shown = useLoad(
    (signal) => load(routeId.current, signal),
    [],
    (error) => {
      // A first load says so in place of the page.
      if (shown.data) requestErrorHandler(error)
      else captureException(error)
    },
  )
  // The member may have completed a group above this page, or a friend one to which the member has asked them.
  useFriendsAnswer(() => shown.data?.product.groupBuyingInfo && shown.readAgain())

  /** Turns the page to other goods. Until they are there, and if they fail, it shows those that it has. */
  const show = (next: RouteId) => shown.change((signal) => load(next, signal))

  // The choice in the selector and the place on the page outlast a login, which loads the product anew. Another mall
  // sells other goods, at other prices.
  const mallId = useStore((state) => state.subsite.entity?.id)
  const [last, setLast] = useState({ mallId, data: shown.data })
  const isOld = mallId !== last.mallId || (shown.data !== undefined && shown.data !== last.data)
  if (isOld) setLast({ mallId, data: shown.data })

  return { ...shown, data: shown.failed ? undefined : last.data, isDue: shown.data === undefined, show }
}
