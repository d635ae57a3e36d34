import { EntryEnum } from '@/common/enums/search'
import { readSearchMode } from '@/features/goods/search/searchScope'
import {
  type BrandMerchant,
  getFrontMerchantBrandProductsTop,
  getFrontMerchantsCount,
} from '@/services/merchants/merchant'
import { getCurrentSubsite } from '@/store/selectors'

export interface BrandCard {
  brandName: string
  brandPic?: string | null
  bgPic: string
  counterNumber: number
}

const joinPresent = (texts: (string | null | undefined)[], between: string) =>
  texts.filter(Boolean).join(between)

/** The counters of a brand, as their cards show them. Those that share the least distance are all the closest. */
export function transformInfoToMerchants(counters: BrandMerchant[]) {
  const closest = Math.min(...counters.flatMap(({ distance }) => distance || []))
  return counters.map((counter) => {
    const floors = (counter.merchantFloorVos ?? []).map((floor) =>
      joinPresent([floor.subsiteFloorName, floor.merchantFloorAddress], ' '),
    )
    return {
      id: counter.id,
      subsiteId: counter.subsiteId,
      storeCity: counter.city,
      storeAddress: joinPresent([counter.subsiteName, joinPresent(floors, ',')], ' '),
      // 0 is what the back end says when it doesn't know where the member is.
      distance: counter.distance || undefined,
      isClosest: counter.distance === closest,
      storePic: counter.logoPicUrl,
      brandName: counter.name,
      fansNum: '-',
      goodsNum: '-',
      serviceTag: counter.tags ?? [],
      storeLocation: counter.subsiteAddress,
      latitude: counter.latitude,
      longitude: counter.longitude,
      productsMessage: (counter.merchantProductVos ?? []).map(({ productPicture, ...product }) => ({
        ...product,
        image: productPicture,
      })),
    }
  })
}

export type Counter = ReturnType<typeof transformInfoToMerchants>[number]

/** The brand that a word names, with its counters; `null` if there is none, and in the search of one merchant. */
export async function findBrand(word: string) {
  const { platform, merchantId } = await readSearchMode()
  if (merchantId) return null
  const entry = platform === 'true' ? EntryEnum.Platform : EntryEnum.Subsite
  const { data: brand } = await getFrontMerchantsCount({ brandName: word, entry })
  if (!brand?.id || !(brand.merchantNum > 0)) return null

  const subsiteId = getCurrentSubsite()?.id
  const { data: counters } = await getFrontMerchantBrandProductsTop({ subsiteId, brandId: brand.id, entry })
  const brandCard: BrandCard = {
    brandName: joinPresent([brand.nameEn, brand.name], ' '),
    brandPic: brand.picture,
    bgPic: '',
    counterNumber: brand.merchantNum,
  }
  return { brandCard, merchants: transformInfoToMerchants(counters ?? []) }
}
