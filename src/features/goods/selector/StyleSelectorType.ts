/** What the selector was opened for. */
export enum StyleSelectorType {
  Cart = 'cart',
  Buy = 'buy',
  Group = 'group',
  /** To join one of the open groups. */
  GroupBuyingListJoinGroup = 'groupBuyingListJoinGroup',
  /** Only to choose other goods. */
  None = 'none',
  SaleTime = 'saleTime',
}
