/*
 * Holds the rules by which an electronic bill is read and worded, as pure functions without state.
 * They size the title picture, name the merchant, decide whether there is anything to show in
 * detail, word the advertisement of an award and sort the till's lines into text and codes.
 * Missing data leads to an empty or shorter result.
 */
import { PayAwardEventMarketConsumeCondition, PayAwardEventMarketType } from '@/common/enums/payAward'
import type { PayAwardEventMarket } from '@/services/payment/payAward'
import type { PosReceiptDetail } from '@/services/receipts/posReceipt'

const TITLE_WIDTH = 625

/** In design pixels. A picture wider than the paper shrinks in proportion. */
export function fitTitlePicture(width = 0, height = 0) {
  // A missing or zero width becomes the full width, with the height left as it is. Past this line
  // the width is at least 625, so the division cannot be by zero.
  if (width < TITLE_WIDTH) return { width: width || TITLE_WIDTH, height }
  return { width: TITLE_WIDTH, height: (height * TITLE_WIDTH) / width }
}

export const describeMerchant = (merchant: PosReceiptDetail['merchant']) =>
  merchant?.name && (merchant.type ? `${merchant.name}[${merchant.type}]` : merchant.name)

/**
 * Tests for numbers, not for truth: an amount of 0 counts as a settlement, while null does not.
 */
export const hasSettlement = ({ settlement }: PosReceiptDetail) =>
  Object.values(settlement ?? {}).some((amount) => typeof amount === 'number')

export const hasDetails = (bill: PosReceiptDetail) =>
  hasSettlement(bill) || [bill.products, bill.payDetails, bill.coupons].some((list) => list?.length)

const awardLabels = {
  [PayAwardEventMarketType.EventMarketTypePayAward]: '支付奖励',
  [PayAwardEventMarketType.PayAward]: '支付有礼',
}

export function describePayAward({ type, consumeCondition, steps }: PayAwardEventMarket) {
  const condition = consumeCondition === PayAwardEventMarketConsumeCondition.Single ? '单笔消费' : '累计消费'
  // Steps without a minimum drop out, but a minimum of 0 stays. Minimums of 100 and 200 give
  // `100元、200元`; with none left the string is empty, and the text below leaves out `满` too.
  const thresholds = (steps ?? [])
    .flatMap(({ totalMoneyMin }) => (totalMoneyMin == null ? [] : `${totalMoneyMin}元`))
    .join('、')
  return {
    label: awardLabels[type] ?? '',
    text: `${condition}${thresholds && `满${thresholds}`}，可获得奖励`,
  }
}

export interface TillLine {
  kind: 'qrCode' | 'barCode' | 'text'
  value: string
}

/** A code's content ends at the next colon, unless it is a web address, which has colons of its own. */
export function readTillLine(line: string): TillLine {
  const [, ...parts] = line.split(':')
  const rest = parts.join(':')
  // For `Qrcode:A:B` the parts are `A` and `B`, and the value is `A`. A web address is taken from
  // `rest`, where the colons lost in the split are back in place.
  const value = /^\s*https?:\/\//i.test(rest) ? rest.trim() : parts[0]
  // An empty value falls through to text, so a marker without content is printed as it came.
  if (value && line.includes('Qrcode')) return { kind: 'qrCode', value }
  if (value && line.includes('barcode')) return { kind: 'barCode', value }
  return { kind: 'text', value: line.replace('#CutPaper', '') }
}
