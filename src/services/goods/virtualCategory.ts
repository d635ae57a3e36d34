import { type Answer, get, type Id, type PagedResult } from '../client'

/** The parent of the categories that the coupon shop starts with. */
const ROOT = -1000

export const getVirtualCategories = (): Answer<{ id: number; name: string }[]> =>
  get('/WEB-API/front/virtual_categories', { parentId: ROOT })

export const getVirtualCategoriesProducts = (
  categoryId: Id,
  page = 1,
  perPage = 12,
): Answer<PagedResult<unknown>> =>
  get('/WEB-API/front/virtual_categories/{categoryId}/products', { categoryId, page, perPage })
