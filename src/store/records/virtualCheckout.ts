/** One coupon product in some quantity, as the server has priced it. */
export interface VirtualProductCheckout {
  product: {
    id?: number | string | null
    /** Takes the place of `id` in a group's checkout. */
    productId?: number | string | null
    name?: string | null
    picUrl?: string | null
    /** Yuan a piece. */
    price?: number | null
    quantity: number
    /** The most that one member may buy. */
    limitQuantity?: number | null
  }
  totalAmount: number
  payableAmount: number
  mobile?: string | null
}
