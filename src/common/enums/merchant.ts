/** The kinds of a merchant's tags. */
export enum MerchantGuideLeftTypes {
  Category = 'CATEGORY_TAG',
  Activity = 'ACTIVITY_TAG',
  Service = 'SERVICE_TAG',
}

/** The tabs of the store guide. In its three-column layout the last but one filters by services. */
export enum MerchantGuideTabType {
  FloorType = 'FloorType',
  CategoryType = 'CategoryType',
  All = 'ALL',
}

/** What the store guide's shops are asked for by. The spellings are the back end's. */
export enum MerchantFloorType {
  All = 'ALL',
  QueryByFloorId = 'QUERY_BY_FLOOR_Id',
  QueryByTarId = 'QUERY_BY_TAR_ID',
  ByMerchantName = 'BY_MERCHANT_NAME',
}

export enum MerchantGuideSearchType {
  Floor = 'FLOOR_QUERY',
  Category = 'CATEGORY_QUERY',
  Like = 'LIKE_QUERY',
  TagQuery = 'TAG_QUERY',
  All = 'ALL',
}
