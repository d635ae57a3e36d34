/** Kinds of decorated pages; the value is what the design-page calls send. */
export enum PageType {
  Platform = 'platformPage',
  Home = 'storePage',
  Merchant = 'merchantPage',
  Topic = 'customPage',
  Aggregation = 'aggregationPage',
  MemberCenter = 'memberCenterPage',
  TabBar = 'tabBar',
  PlatformSearch = 'platformSearchPage',
  StoreSearch = 'storeSearchPage',
  PosReceipts = 'posReceiptsPage',
  CreditShop = 'creditEshopPage',
  CarparkPage = 'carparkPage',
}

export enum FeedFlowSource {
  VirtualCategoryProduct = 'virtualCategoryProduct',
}

export enum SubSiteStatus {
  Open = 'OPEN',
  Close = 'CLOSE',
}

/** What choosing a store does after it leaves the store selection. */
export enum StoreSelectionBehavior {
  ChangeSubsite = 'change-subsite',
  ToHomePage = 'to-home-page',
}

export enum IndoorMapProviderType {
  FengNiao = 'FENG_NIAO',
  QianMu = 'QIAN_MU',
}
