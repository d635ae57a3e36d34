import { excerptOf } from './agreementExcerpt'
import { separate_4_4_n_3 } from './cardNumber'

test.each([
  ['8600000100000017', true, '8600 0001 00000 017'],
  ['860000010017', true, '8600 0001 0 017'],
  ['86000001001', true, '86000001001'],
  ['8600000100000017', false, '8600 ******'],
  ['86000001001', false, '8600 ******'],
  [undefined, true, ''],
  [undefined, false, ''],
])('the number %s, shown whole: %s, reads "%s"', (cardNo, showCardNo, text) => {
  expect(separate_4_4_n_3(cardNo, showCardNo)).toBe(text)
})

test.each([
  ['<p>会员卡&nbsp;仅限<b>本人</b>使用</p>&nbsp;', '会员卡仅限本人使用'],
  [`<p>${'字'.repeat(130)}</p>`, '字'.repeat(130)],
  [`<p>${'字'.repeat(131)}</p>`, `${'字'.repeat(130)}...`],
])('of the agreement %s shows %s', (html, excerpt) => {
  expect(excerptOf(html)).toBe(excerpt)
})
