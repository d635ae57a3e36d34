export enum ProductListLayoutEnum {
  Card,
  LineOfTwo,
  LineOfThree,
  List,
  ScrollX,
}

/** The picture above the texts, or beside them. */
export enum ProductLayoutEnum {
  Card,
  List,
}

/** What a card can show. */
export enum ControllerEnum {
  Name = 'name',
  Price = 'price',
  MarketPrice = 'market-price',
  Buy = 'buy',
}

/** The price above the buy button, both centred, or the two in a row. */
export enum TitleLayoutEnum {
  Column,
  Row,
}

/** Shelves number their buy styles in orders of their own: map them by name. */
export enum CartModeEnum {
  CartIcon,
  AddIcon,
  RadiusButton,
  RectButton,
}

export enum CartButtonSizeEnum {
  Small,
  Normal,
  Large,
}

export enum TextAlignEnum {
  Left = 'left',
  Center = 'center',
}

/** Whether a shelf keeps what is sold out. */
export enum SoldoutEnum {
  Show = 'show',
  Hide = 'hide',
}
