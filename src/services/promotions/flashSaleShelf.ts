import { type Answer, getList, type Id } from '../client'

export interface FlashSaleGoods {
  goodsId: Id
  productId?: Id | null
  /** The product, where `productId` is missing. */
  id?: Id | null
  name?: string | null
  pic?: string | null
  productType?: string | null
  watermarkJson?: string | null
  limitPrice?: number | null
  marketPrice?: number | null
  /** What is left of the sale's stock. */
  balance?: number | null
  startTime?: string | null
  endTime?: string | null
}

/** The goods that the back end chooses for a page. `entry` is a kind of page, `entryId` the one page of that kind. */
export const getTimeLimitProductVoluntarily = (entry: string, entryId: Id): Answer<FlashSaleGoods[]> =>
  getList('/WEB-API/front/time_limit_product/voluntarily', { entry, entryId })

/** Those of the chosen goods that are still in a flash sale. The ids are joined with ",". */
export const getTimeLimitValidate = (pageType: string, goodsIds: string): Answer<FlashSaleGoods[]> =>
  getList('/WEB-API/front/timelimit/validate', { pageType, goodsIds })
