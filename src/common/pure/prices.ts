import Big from 'big.js'

/** Written with one decimal more than is shown, then cut: 0.999 is ¥0.99. */
const cutTo = (digits: number, value: number | string) =>
  (Number(value) || 0).toFixed(digits + 1).slice(0, -1)

export const formatPrice = (price: number | string) => cutTo(2, price)

/** A price in two parts, the second of which is drawn smaller. */
export const splitNumberIntoIntegerAndFloat = (price: number | string, digits = 2) =>
  cutTo(digits, price).split('.') as [integer: string, fraction: string]

/** The price of weighed goods, in two parts; its fraction has a third digit only when there is need of it. */
export function formatWeightPrice(price: number | string): [integer: string, fraction: string] {
  const [integer, fraction] = splitNumberIntoIntegerAndFloat(price, 3)
  return [integer, fraction.replace(/0$/, '')]
}

export const formatPointAmount = (points?: number | string | null) => Number((Number(points) || 0).toFixed(2))

/** Cuts a balance down to two decimals, exactly: 1.15 stays 1.15. */
export function toFixed2(value?: number | string | null) {
  const number = Number(value)
  return number ? Math.floor(new Big(number).times(100).toNumber()) / 100 : 0
}

/** What is paid of each ten yuan, as a "折" is counted: 0.57 gives 5.7. */
export const toTenths = (rate: number | string) => new Big(Number(rate) || 0).times(10).toNumber()

export const formatKiloGram = (grams: number) => `${Number((grams / 1000).toFixed(3))}kg`
