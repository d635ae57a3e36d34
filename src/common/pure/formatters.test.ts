import { hexToRgba } from './colors'
import { estimateTextHeight } from './layout'
import {
  formatKiloGram,
  formatPointAmount,
  formatPrice,
  formatWeightPrice,
  splitNumberIntoIntegerAndFloat,
  toFixed2,
  toTenths,
} from './prices'
import { searchParse, searchStringify } from './queries'
import { camelToSnakeCase, getStringlength, maskDataMethod, maskMobile, toCamel } from './texts'

test.each<[unknown, unknown]>([
  [formatPrice(12.345), '12.34'],
  [formatPrice(1.9999), '2.00'],
  [formatPrice('8.5'), '8.50'],
  [splitNumberIntoIntegerAndFloat(0.999), ['0', '99']],
  [splitNumberIntoIntegerAndFloat(3), ['3', '00']],
  [formatWeightPrice(12.345), ['12', '345']],
  [formatWeightPrice(12.05), ['12', '05']],
  [formatPointAmount(0.125), 0.13],
  [toFixed2(1.15), 1.15],
  [toFixed2('3.149'), 3.14],
  [toFixed2(null), 0],
  [toTenths(0.57), 5.7],
  [formatKiloGram(1500), '1.5kg'],
  [formatKiloGram(10_000), '10kg'],
  [hexToRgba('#f0a', 0.5), 'rgba(255, 0, 170, 0.5)'],
  [hexToRgba('#11223344', 0.5), '#11223344'],
  [maskMobile(13812345678), '138******78'],
  [maskMobile('+86 13812345678'), '+86 138******78'],
  [maskDataMethod('6222021234567890', 0, 4), '************7890'],
  [maskDataMethod('12345678-1234-1234-1234-123456789012', 8, 12), '12345678-****-****-****-123456789012'],
  [maskDataMethod('1234567890123456', 8, 12), '1234567890123456'],
  [toCamel('WAIT_PAY'), 'WaitPay'],
  [camelToSnakeCase('couponFuncType'), 'coupon_func_type'],
  [getStringlength('好评 ok'), 7],
  [estimateTextHeight('春日上新', 200, 32, 48), 48],
  [estimateTextHeight('', 200, 32, 48), 0],
])('%j is what shows: %j', (shown, expected) => {
  expect(shown).toEqual(expected)
})

test('a query keeps its values to the letter, and leaves out what is absent', () => {
  const url = encodeURIComponent('https://mall.example/a?b=1&c=春')
  const query = searchStringify({ id: 0, url, title: undefined, tab: '' })
  expect(query).toBe(`id=0&url=${url}&tab=`)
  for (const text of [query, `?${query}`, `/pages/home/index?${query}`])
    expect(searchParse(text)).toEqual({ id: '0', url, tab: '' })
  expect(searchParse('next=/a?b')).toEqual({ next: '/a?b' })
})
