import { EntryEnum } from '@/common/enums/search'

import { type Answer, changeEntries, del, get, getList, type Id, type PagedResult, post } from '../client'
import type { MerchantItem } from './storeGuide'

/** A followed merchant may come under other names than a shop of the store guide. */
type FollowedMerchant = Partial<MerchantItem> & { id?: Id; name?: string | null; logo?: string | null }

const toMerchantItem = ({ id, name, logo, ...shop }: FollowedMerchant): MerchantItem => ({
  ...shop,
  merchantId: shop.merchantId ?? id ?? '',
  merchantName: shop.merchantName ?? name ?? '',
  subsiteId: shop.subsiteId ?? '',
  logoUrl: shop.logoUrl || logo,
})

export interface FavoriteMerchantQuery {
  page: number
  perPage: number
  floorId?: Id
  /** Joined with ",". */
  serviceTagIds?: string
}

/** Whether the member follows them. */
export const getFavoriteMerchantsStatus = (merchantIds: Id[]): Answer<{ status: boolean }[]> =>
  getList('/WEB-API/front/member/favorite_merchants/status', { merchantIds })

/** Answered with something when the member now follows the merchant. */
export const postFavoriteMerchants = ({ merchantId }: { merchantId: Id }): Answer =>
  post('/WEB-API/front/member/favorite_merchants', { merchantId })

export const deleteFavoriteMerchants = ({ merchantId }: { merchantId: Id }): Answer =>
  del('/WEB-API/front/member/favorite_merchants/{id}', { id: merchantId })

/** The merchants that the member follows, of all malls together. */
export const getSubscribeShopList = (query: FavoriteMerchantQuery): Answer<PagedResult<MerchantItem>> =>
  get('/WEB-API/front/member/favorite_merchants', { ...query, entry: EntryEnum.Platform }).then((response) =>
    changeEntries(response, (shop: FollowedMerchant) => [toMerchantItem(shop)]),
  )

export const deleteMyMerchantCollections = (id: Id): Answer => deleteFavoriteMerchants({ merchantId: id })
