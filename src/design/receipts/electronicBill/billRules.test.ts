/*
 * Pins down the rules of the bill with tables of input and expected output. The cases dwell on the
 * edges: codes without content, pictures without a width, unknown award types, and amounts that
 * are null or zero.
 */
import {
  PayAwardEventMarketConsumeCondition as Condition,
  PayAwardEventMarketType as Type,
} from '@/common/enums/payAward'

import { describePayAward, fitTitlePicture, hasDetails, readTillLine } from './billRules'

// `Qrcode:` has an empty content and so stays text, as does `QRCODE:A`, because the marker is
// matched by case. Of two cut marks only the first is removed.
test.each([
  ['Qrcode:A:B', 'qrCode', 'A'],
  ['Qrcode:https://mall.example:8443/r?a=1', 'qrCode', 'https://mall.example:8443/r?a=1'],
  ['barcode:123', 'barCode', '123'],
  ['Qrcode:', 'text', 'Qrcode:'],
  ['QRCODE:A', 'text', 'QRCODE:A'],
  ['时间 12:30', 'text', '时间 12:30'],
  ['谢谢#CutPaper#CutPaper', 'text', '谢谢#CutPaper'],
])('the till line %s is a %s of "%s"', (line, kind, value) => {
  expect(readTillLine(line)).toEqual({ kind, value })
})

// The first row shrinks by half: 400 * 625 / 1250 = 200. A width of 0 counts as unknown and takes
// the full 625.
test.each([
  [1250, 400, 625, 200],
  [0, 300, 625, 300],
  [300, 100, 300, 100],
])('a title picture of %i by %i is drawn %i by %i', (givenWidth, givenHeight, width, height) => {
  expect(fitTitlePicture(givenWidth, givenHeight)).toEqual({ width, height })
})

// The cast lets a type without a label past the compiler, to show that the label falls back to an
// empty string.
test.each([
  [Type.PayAward, Condition.ScopeActivity, [50], '支付有礼', '累计消费满50元，可获得奖励'],
  [
    Type.EventMarketTypePayAward,
    Condition.Single,
    [100, 200],
    '支付奖励',
    '单笔消费满100元、200元，可获得奖励',
  ],
  ['OTHER' as Type, Condition.Single, [1], '', '单笔消费满1元，可获得奖励'],
])('an award of type %s is advertised', (type, consumeCondition, amounts, label, text) => {
  const steps = amounts.map((totalMoneyMin) => ({ totalMoneyMin }))
  expect(describePayAward({ type, consumeCondition, steps })).toEqual({ label, text })
})

test('a settlement of nothing but nulls is no detail, and one of zero is', () => {
  const bill = { id: 1, posReceiptNo: 'A', products: [] }
  expect(hasDetails({ ...bill, settlement: { payableAmount: null } })).toBe(false)
  expect(hasDetails({ ...bill, settlement: { payableAmount: 0 } })).toBe(true)
})
