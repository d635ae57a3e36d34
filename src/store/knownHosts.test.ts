import { isOnKnownHost } from './knownHosts'

jest.mock('./settings', () => ({ knownHosts: ['mall.example', 'localhost:4010'] }))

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
