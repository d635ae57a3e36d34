import { getClosestSubSite, getDistance, gps84ToGcj02 } from './geo'

const here = { storeLatitude: 30, storeLongitude: 120 }

test('distances in kilometres', () => {
  expect(getDistance(0, 0, 0, 1)).toBe(111.3214)
  expect(getDistance(30, 120, 30, 120)).toBe(0)
})

test('the nearest mall, the first of two equal ones, and only those chosen by position', () => {
  const malls = [
    { name: 'without a position', autoPosition: 1 },
    { name: 'nearest', latitude: 30, longitude: 120.1 },
    { name: 'near', latitude: 30, longitude: 121, autoPosition: 1 },
    { name: 'as near', latitude: 30, longitude: 119, autoPosition: 1 },
  ]
  expect(getClosestSubSite(malls, here)?.name).toBe('near')
  expect(getClosestSubSite(malls, here, true)?.name).toBe('nearest')
  expect(getClosestSubSite([], here)).toBeUndefined()
  expect(getClosestSubSite([{ latitude: null, longitude: null, autoPosition: 1 }], here)).toBeUndefined()
  expect(getClosestSubSite(malls, undefined)).toBeNull()
})

test('a position of the satellites on a Chinese map', () => {
  const [latitude, longitude] = gps84ToGcj02(39.9, 116.4)
  expect(latitude).toBeCloseTo(39.901404, 6)
  expect(longitude).toBeCloseTo(116.406243, 6)
})
