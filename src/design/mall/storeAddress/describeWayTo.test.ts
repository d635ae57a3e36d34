import type { Subsite } from '@/store/slices/subsite'

import { describeWayTo } from './describeWayTo'

test.each([
  [{ latitude: 30, longitude: 120.01 }, '距您964米'],
  [{ latitude: null, longitude: null }, undefined],
  [{}, undefined],
])('the way to a mall at %j', (place, way) => {
  expect(describeWayTo({ lat: 30, lon: 120 }, place as Subsite)).toBe(way)
})
