import { isKnownPicture, isOnKnownHost } from './knownHosts'

jest.mock('./settings', () => ({
  knownHosts: ['mall.example', 'localhost:4010'],
  pictureStore: 'https://store.example/mall',
}))

test.each([
  ['https://mall.example', true],
  ['https://MALL.example/a?b=1', true],
  ['https://mall.example?b=1', true],
  ['http://localhost:4010/a', true],
  ['http://localhost:4011/a', false],
  ['https://www.mall.example/', false],
  ['https://mall.example.thief.example/', false],
  ['https://mall.example@thief.example/', false],
  ['https://mall.example\\@thief.example/', false],
  ['https://mall.example\t.thief.example/', false],
  ['https://thief.example/https://mall.example/', false],
  ['javascript://mall.example/%0aalert(1)', false],
  ['', false],
])('%j is on a known host: %s', (address, isKnown) => {
  expect(isOnKnownHost(address)).toBe(isKnown)
})

test.each([
  ['https://mall.example/a.png', true],
  ['https://store.example/mall/global/a.png?x-oss-process=image/resize,w_220', true],
  ['https://store.example/mall-thief/a.png', false],
  ['https://store.example/mall/../thief/a.png', false],
  ['https://store.example/mall/%2E./thief/a.png', false],
  ['https://store.example/mall/.\t./thief/a.png', false],
  ['https://store.example/mall\\..\\thief/a.png', false],
  ['https://store.example.thief.example/mall/a.png', false],
  ['data:image/png;base64,AA==', false],
])('the picture %j is known: %s', (address, isKnown) => {
  expect(isKnownPicture(address)).toBe(isKnown)
})
