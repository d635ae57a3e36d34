import { describeAmount, MemberAssetsMode } from './assetTexts'

const { Tiled, Scroll } = MemberAssetsMode

test.each([
  [1_234_567.89, {}, 3, Tiled, '1234567.8', undefined],
  [12_345_678, {}, 3, Tiled, '12345678', 34],
  [99_999.99, {}, 4, Tiled, '99999.99', undefined],
  [123_456.78, {}, 4, Tiled, '123456.7', undefined],
  [12_345_678.9, {}, 5, Scroll, '12345678', 30],
  [12_345_678.9, {}, 6, Tiled, '12345678.90', undefined],
  [0, {}, 4, Tiled, '0.00', undefined],
  [0, { isCounted: true }, 4, Tiled, '0', undefined],
  [99_999.99, { isRounded: true }, 2, Tiled, '99999.99', undefined],
  [123_456.78, { isRounded: true }, 2, Tiled, '12万+', undefined],
])('%d of %j on one of %d boards (%s) reads %s', (value, asset, boards, mode, text, font) => {
  const { primary, secondary, fontSize } = describeAmount(value, asset, boards, mode)
  expect([primary + secondary, fontSize]).toEqual([text, font])
})
