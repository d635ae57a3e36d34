import Big from 'big.js'

import { ProductPricingType } from '@/common/enums/product'
import type { RefundFigure } from '@/services/after-sale/afterSaleRecords'

/** Missing, empty, 0 and what is no number all count as nothing. */
export const counts = (figure?: RefundFigure): figure is number | string => !!Number(figure)

export const exact = (figure?: RefundFigure) => new Big(Number(figure) || 0)

export const sumOf = (figures: Big[]) =>
  figures.reduce((sum, figure) => sum.plus(figure), new Big(0)).toNumber()

/** What is paid out once the spent presents are taken off. */
export const payoutOf = (paid?: RefundFigure, recycled?: RefundFigure) =>
  Math.max(exact(paid).minus(exact(recycled)).toNumber(), 0)

/** "¥20+100积分", without the side that is nothing. */
export const joinAmounts = (yuan?: RefundFigure, points?: RefundFigure, sign = '¥') =>
  [counts(yuan) && `${sign}${yuan}`, counts(points) && `${points}积分`].filter(Boolean).join('+')

/** "100积分+¥20", without the yuan that are nothing, and without the points that have not come. */
export const getPointsAmountText = (yuan?: RefundFigure, points?: RefundFigure) =>
  [points != null && `${points}积分`, counts(yuan) && `¥${yuan}`].filter(Boolean).join('+')

/** Nothing where the amount has not come, which is not 0. */
export const inYuan = (yuan?: RefundFigure) => (yuan == null ? '' : `¥${yuan}`)

/** "200积分(¥2)", or only one of both where the other has not come. */
export const withWorth = (amount: RefundFigure | undefined, unit: string, yuan?: RefundFigure) =>
  amount == null ? inYuan(yuan) : `${amount}${unit}${inYuan(yuan) && `(${inYuan(yuan)})`}`

/** One line from the points shop makes the whole application one of points. */
export const hasPointsProduct = (goods: { productType?: ProductPricingType | null }[]) =>
  goods.some(
    ({ productType }) => productType === ProductPricingType.Points || productType === ProductPricingType.Gift,
  )
