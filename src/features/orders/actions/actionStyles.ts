export type ListClick = '邀请好友' | '申请退款' | '取消订单' | '再次购买' | '确认收货' | '去支付'

/** How the same actions differ from one place to the next. */
export interface ActionStyle {
  /** Lists and reasons load behind a mask, and a cancel is sent behind one. */
  masksLoads: boolean
  tracksPayment: boolean
  /** Pays although nobody knows whether the receipt has been paid already. */
  paysInDoubt: boolean
  /** The receipt is asked for by the order's kind, and the result names the order's number, not the receipt's orders. */
  paysOneOrder: boolean
  /** Else the pay result alone tells of it. */
  toastsFailedPayment: boolean
  /** Milliseconds from a cancel to what follows it. */
  pauseAfterCancel: number
  /** Stored-value cards are bought again in the mini program. */
  rebuysCardsInWeapp: boolean
  /** Goods of the points shop are bought again without the question. */
  rebuysPointsAtOnce: boolean
  trackedClicks: ListClick[]
}

export const actionStyles = {
  listPage: {
    masksLoads: false,
    tracksPayment: false,
    paysInDoubt: true,
    paysOneOrder: true,
    toastsFailedPayment: false,
    pauseAfterCancel: 2000,
    rebuysCardsInWeapp: false,
    rebuysPointsAtOnce: true,
    trackedClicks: ['邀请好友', '申请退款', '取消订单', '再次购买', '确认收货'],
  },
  tab: {
    masksLoads: true,
    tracksPayment: true,
    paysInDoubt: false,
    paysOneOrder: false,
    toastsFailedPayment: true,
    pauseAfterCancel: 2000,
    rebuysCardsInWeapp: true,
    rebuysPointsAtOnce: true,
    trackedClicks: ['邀请好友', '去支付', '确认收货'],
  },
  detail: {
    masksLoads: false,
    tracksPayment: true,
    paysInDoubt: false,
    paysOneOrder: false,
    toastsFailedPayment: false,
    pauseAfterCancel: 3000,
    rebuysCardsInWeapp: false,
    rebuysPointsAtOnce: false,
    trackedClicks: [],
  },
} satisfies Record<string, ActionStyle>
