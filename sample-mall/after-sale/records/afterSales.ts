import type { Moment } from '../../clock'

export const afterSaleStatusNames = { AUDIT: '审核中', AFTER_SALE_CANCEL: '已取消', FINISHED: '已完成' }

/** A member's application to give back lines of a goods order. */
export interface AfterSale {
  id: number
  number: string
  orderId: number
  lineIds: number[]
  type: 'SALES_RETURN' | 'REFUND'
  status: keyof typeof afterSaleStatusNames
  appliedAt: Moment
}

export const afterSales: AfterSale[] = []

/** The latest first. */
export const afterSalesOn = (orderId: number) =>
  afterSales.filter((each) => each.orderId === orderId).sort((one, other) => other.appliedAt - one.appliedAt)
