import { boxFor, computePicScaleInfo, firstKnown } from './pictureSizes'

const box = boxFor({ width: 1080, height: 1440 }, 343)

test('the box has the proportions of the first picture', () => expect(box.height).toBeCloseTo(457.33))

test('a picture that could not be measured fits the box by its stored size', () =>
  expect(computePicScaleInfo(firstKnown(undefined, { width: 686, height: 343 }), box)).toEqual({
    scaleWidth: 343,
    scaleHeight: 171.5,
  }))
