import type { ConsumeChannel, CouponType } from '@/common/enums/coupon'

import { type Answer, get, getList, type Id, type PagedResult } from '../client'

/** The parent of the categories that the coupon shop starts with. */
const ROOT = -1000

export interface VirtualCategoryProduct {
  productId: Id
  defaultGoodsId: Id
  name?: string | null
  pic?: string | null
  salesPrice?: { salesPrice?: number | string | null; marketPrice?: number | string | null } | null
  virtualProductCouponInfo?: { couponType?: CouponType | null; consumeChannel?: ConsumeChannel | null } | null
}

export const getVirtualCategories = (): Answer<{ id: number; name: string }[]> =>
  getList('/WEB-API/front/virtual_categories', { parentId: ROOT })

export const getVirtualCategoriesProducts = (
  categoryId: Id,
  page = 1,
  perPage = 12,
): Answer<PagedResult<VirtualCategoryProduct>> =>
  get('/WEB-API/front/virtual_categories/{categoryId}/products', { categoryId, page, perPage })
