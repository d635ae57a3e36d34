import type { MerchantSimpleInfo } from '@/services/merchants/merchant'

/** "1F-A01,2F-B02" */
export const describeFloors = (floors: MerchantSimpleInfo['merchantFloorVos']) =>
  (floors ?? [])
    .map(({ subsiteFloorName, merchantFloorAddress }) =>
      [subsiteFloorName, merchantFloorAddress].filter(Boolean).join('-'),
    )
    .join(',')

export function describeSales(merchant?: Pick<MerchantSimpleInfo, 'showSalesQuantity' | 'salesQuantity'>) {
  if (!merchant?.showSalesQuantity) return ''
  return merchant.salesQuantity ? `${merchant.salesQuantity}件在售` : '即将开售'
}
