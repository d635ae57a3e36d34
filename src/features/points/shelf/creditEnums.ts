/** The layouts of every shelf, under the same numbers, and one that only points shelves have. */
export enum ProductListLayoutEnum {
  Card,
  LineOfTwo,
  LineOfThree,
  List,
  ScrollX,
  Showcase,
}

/** The picture above the texts, or beside them. */
export enum CreditProductLayoutEnum {
  Card,
  List,
}

/** The price above the buy button, both centred, or the two in a row. */
export enum CreditTitleLayoutEnum {
  Column,
  Row,
}

/** What a card can show. The page designer also offers participants and "more", which no card draws. */
export enum CreditControllerEnum {
  Name = 'name',
  Price = 'price',
  MarketPrice = 'market-price',
  Buy = 'buy',
  Participants = 'participants',
  Inventory = 'inventory',
  ViewMore = 'viewmore',
}
