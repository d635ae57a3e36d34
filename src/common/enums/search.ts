export enum SortTypeEnum {
  Default = 0,
  SalesCount = 1,
  PriceAsc = 3,
  PriceDes = 4,
  ShelfTime = 8,
}

/** The keys of the filter groups in a search result. */
export enum FiltersTypeEnum {
  Categorie = 'categories',
  Brand = 'brands',
  Price = 'priceRanges',
}

export enum SearchType {
  Merchant = 'merchant',
  Topics = 'topics',
  Member = 'member',
  Notes = 'notes',
  Goods = 'goods',
  Activity = 'activity',
}

/** A type of search with the name that the operator gave it. */
export interface SearchTypeOption {
  key: SearchType
  value: string
}

/** What the member tapped to start a search. */
export enum SearchSource {
  InputSearch = 1,
  RecentSearch = 2,
  HotSearch = 3,
}

export enum EntryEnum {
  Platform = 'PLATFORM',
  Subsite = 'SUBSITE',
}

export enum NoteSearchType {
  KeywordHitRate = 'KEYWORD_HIT_RATE',
  Latest = 'LATEST',
  Hottest = 'HOTTEST',
}

export enum SearchPageMode {
  One = 0,
  Two = 1,
}

export enum CategoriesLayout {
  OneRowTwoColumns = 0,
  OneRowThreeColumns = 1,
  List = 2,
  OneRowFiveColumns = 3,
}
