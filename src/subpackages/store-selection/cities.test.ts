import { distanceText, initialsOf, nearbyCityOf, nearestFirst } from './cities'

const mall = (id: number, longitude?: number, sequence = 0) => ({
  id,
  subsiteName: '',
  latitude: 30,
  longitude,
  sequence,
})
const city = (id: number, capitalize: string, subsites = [mall(id, 100 + id)]) => ({
  id,
  name: '',
  capitalize,
  subsites,
})
const here = { lat: 30, lon: 103 }

test.each([
  [1.2345, '1.23Km'],
  [1, '1000m'],
  [0.0004, '0m'],
])('%d km read %s', (distance, text) => {
  expect(distanceText(distance)).toBe(text)
})

test('malls are ordered from the member, and without a position by their sequence', () => {
  const malls = [mall(1, undefined, 9), mall(2, 101, 1), mall(3, 101, 5), mall(4, 103, 2)]
  expect(nearestFirst(malls, here).map(({ id }) => id)).toEqual([4, 3, 2, 1])
  expect(nearestFirst(malls, null).map(({ id }) => id)).toEqual([1, 3, 4, 2])
})

test('a letter leads to its first city, and the nearby city is that of the nearest mall', () => {
  const cities = [city(1, 'S'), city(2, 'B'), city(3, 'B')]
  expect(initialsOf(cities).map(({ id, letter }) => `${letter}${id}`)).toEqual(['#0', 'B2', 'S1'])
  expect(nearbyCityOf(cities, here)?.id).toBe(3)
})
